import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';

interface ConfirmationProps {
  name?: string;
  /** An existing caregiver was changed. */
  isChange?: boolean;
}

/** Explains what happens next after a caregiver has been invited or changed. */
export default function Confirmation({ name = '', isChange = false }: ConfirmationProps) {
  const texts = useTexts('myAccount');
  const { popToTop } = useModule();
  const title = isChange ? texts.changedTitle : texts.invitedTitle;
  const text = isChange ? texts.changedText : texts.invitedText;
  return (
    <>
      <AppHeader text={texts.caregiverSubHeader} onBack={popToTop} />
      <Screen bottom={<AppButton title={texts.done} onPress={popToTop} />}>
        <View style={styles.mark}>
          <Icon of={CircleCheck} size={42} color={colors.systemPositiveDark} />
        </View>
        <AppText variant="title" aria-live="polite">
          {fill(title, { name })}
        </AppText>
        <AppText>{fill(text, { name })}</AppText>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ mark: { paddingTop: 20 } });
