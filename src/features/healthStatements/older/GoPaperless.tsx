import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { useGoPaperless } from './useGoPaperless';

export default function GoPaperless() {
  const texts = useTexts('healthStatements');
  const { pop } = useModule();
  const { choose } = useGoPaperless();
  return (
    <>
      <AppHeader title="healthStatements" />
      <Screen
        bottom={
          <>
            <AppButton title={texts.goPaperless} onPress={choose} />
            <AppButton kind="outlined" title={texts.notNow} onPress={() => pop()} />
          </>
        }
      >
        <AppText variant="lead">{texts.goPaperlessText}</AppText>
      </Screen>
    </>
  );
}
