import { DualButtons } from '@/components/buttons/DualButtons';
import { AnimateLoader } from '@/components/feedback/AnimateLoader';
import { BrandMark } from '@/components/page/BrandMark';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useDeviceTerms } from './useDeviceTerms';

/**
 * The terms for biometric sign-in and for a saved user id. Members must accept them before the device stores anything.
 */
export default function TouchTOU() {
  const { step, accept, decline, start } = useDeviceTerms();
  const { agree, disagree } = useTexts('login');
  const { termsOfUseHeader, biometricsDisclaimerIOS } = useTexts('tou');

  if (step === 'starting' || step === 'stopped')
    return (
      <Screen headerless>
        <BrandMark />
        {step === 'starting' ? <AnimateLoader /> : <PageState state="failed" onRetry={start} />}
      </Screen>
    );
  return (
    <Screen
      headerless
      bottom={
        <DualButtons
          busy={step === 'saving'}
          left={{ title: disagree, onPress: decline }}
          right={{ title: agree, onPress: accept }}
        />
      }
    >
      <BrandMark />
      <AppText variant="title">{termsOfUseHeader}</AppText>
      {biometricsDisclaimerIOS.split('•').map(paragraph => (
        <AppText key={paragraph}>{paragraph.trim()}</AppText>
      ))}
    </Screen>
  );
}
