import type { ReactNode } from 'react';
import { VerificationCode } from '@/components/form/code/VerificationCode';
import { StepPage } from '@/components/form/StepPage';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useModule } from '@/navigation/useModule';
import { type CountedEvent, sendEvent } from '@/services/analytics';
import type { resetPasswordLayouts } from '../screens';
import { useEntryCode } from '../shared/useEntryCode';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { resetPassword } from '../state';
import { useBasics } from './recovery';

const { sendResetPasswordVerificationRequest, sendResetPasswordVerificationCodeRequest } =
  resetPassword.actions;

const CHECKED: Readonly<Record<'email' | 'letter', CountedEvent>> = {
  email: ['forgot password scenario', 'code verification', 'validating Code'],
  letter: ['reset password scenario', 'PHIcode verification', 'verifying Code'],
};

interface RecoveryCodeProps {
  channel: keyof typeof CHECKED;
  /** The code was sent just before. */
  isSent?: boolean;
  /** Where to find the code. */
  note: string;
  bottom?: ReactNode;
  onBack: () => void;
}

/** Asks for the code that leads to a new password. */
export function RecoveryCode({ channel, isSent, note, bottom, onBack }: RecoveryCodeProps) {
  const { enterCode } = useTexts('registration');
  const { navigate } = useModule<typeof resetPasswordLayouts.frog>();
  const basics = useBasics();
  const code = useEntryCode({
    check: codeToVerify => {
      sendEvent(...CHECKED[channel]);
      const context = channel === 'letter' ? 'phiForgotPassword' : undefined;
      return sendResetPasswordVerificationCodeRequest({ ...basics, codeToVerify, context });
    },
    send:
      channel === 'letter'
        ? undefined
        : () => {
            sendEvent('reset password scenario', 'code verification', 'request for new verification code');
            return sendResetPasswordVerificationRequest({ ...basics, updateEmail: 'false' });
          },
    isSent,
    onAccepted: () => navigate('createConfirmPassword'),
  });
  useHardwareBack(() => {
    onBack();
    return true;
  });
  return (
    <StepPage {...useRecoveryHeader()} title={enterCode} note={note} onBack={onBack} bottom={bottom}>
      <VerificationCode {...code} channel={channel} told={[enterCode, note]} />
    </StepPage>
  );
}
