import { useEffect } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { sendScreenView } from '@/services/analytics';

/** Explains the office's rules for cancelling. */
export function CancellationPolicyPage({ pressedCancel }: { pressedCancel: () => void }) {
  const texts = useTexts('appointmentScheduling');
  useEffect(() => sendScreenView('Landed on Appointment cancellation page'), []);
  useHardwareBack(() => {
    pressedCancel();
    return true;
  });
  return (
    <>
      <AppHeader text={texts.cancellationPolicy} onBack={pressedCancel} />
      <Screen bottom={<AppButton title={texts.closeButton} onPress={pressedCancel} />}>
        <AppText>{texts.cancellationDesc}</AppText>
      </Screen>
    </>
  );
}
