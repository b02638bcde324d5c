import { VerificationCode } from '@/components/form/code/VerificationCode';
import { StepPage } from '@/components/form/StepPage';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { useEntryCode } from '../shared/useEntryCode';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { resetPassword } from '../state';
import { useBasics } from './recovery';

const { sendResetPasswordVerificationRequest, sendResetPasswordVerificationCodeRequest } =
  resetPassword.actions;

interface EmailCodeProps {
  /** The address to which the code was sent, partly hidden. */
  email: string;
  nextCodeAt?: Date;
  onBack: () => void;
  onProven: () => void;
}

export function EmailCode({ email, nextCodeAt, onBack, onProven }: EmailCodeProps) {
  const { codeSentTo, enterCode } = useTexts('registration');
  const basics = useBasics();
  const { code, goBack } = useEntryCode({
    check: codeToVerify => {
      sendEvent('forgot password scenario', 'code verification', 'validating Code');
      return sendResetPasswordVerificationCodeRequest({ ...basics, codeToVerify });
    },
    send: () => {
      sendEvent('reset password scenario', 'code verification', 'request for new verification code');
      return sendResetPasswordVerificationRequest({ ...basics, updateEmail: 'false' });
    },
    nextCodeAt,
    onAccepted: onProven,
    onBack,
  });
  const note = fill(codeSentTo, { email });
  return (
    <StepPage {...useRecoveryHeader()} title={enterCode} note={note} onBack={goBack}>
      <VerificationCode {...code} channel="email" told={[enterCode, note]} />
    </StepPage>
  );
}
