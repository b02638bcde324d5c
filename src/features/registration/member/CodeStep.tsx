import { useSelector } from 'react-redux';
import { VerificationCode } from '@/components/form/code/VerificationCode';
import { StepPage } from '@/components/form/StepPage';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { maskEmail } from '@/services/registration/maskEmail';
import { fill } from '@/texts/fill';
import { useEntryCode } from '../shared/useEntryCode';
import { registration } from '../state';
import { codeRequest, type Frame, type Inviting, useBasics } from './steps';

interface CodeStepProps {
  frame: Frame;
  isLetter: boolean;
  /** An email with a code was sent just before. */
  isSent: boolean;
  /** The plan's address for the member, partly hidden. The code was sent there. */
  onFile?: string;
  /** Set for caregivers. */
  inviting?: Inviting;
  /** Receives the address that the code has confirmed, or an empty text for the one on file. */
  onProven: (place: string) => void;
}

/** Asks for the code that confirms a person's identity. */
export function CodeStep({ frame, isLetter, isSent, onFile, inviting, onProven }: CodeStepProps) {
  const texts = useTexts('registration');
  const basics = useBasics();
  const typed = useSelector((root: object) => registration.read(root).registrationData?.emailId ?? '');
  const email = onFile ? '' : typed;
  const { sendRegistrationCodeRequest, resendPersonalInformationRequest } = registration.actions;
  const code = useEntryCode({
    check: codeToVerify => {
      if (inviting) sendEvent('Delegate Registration scenario', 'Email Verification', 'Submitting Data');
      return sendRegistrationCodeRequest({
        ...basics,
        codeToVerify,
        ...(isLetter
          ? { context: 'phiRegister' }
          : { context: inviting ? 'delegateCode' : 'register', email }),
      });
    },
    send: isLetter ? undefined : () => resendPersonalInformationRequest(codeRequest(basics, email, inviting)),
    isSent,
    onAccepted: () => onProven(isLetter ? '' : email),
  });
  const note = isLetter
    ? texts.PHIcodeTodaySnailMail
    : fill(isSent ? texts.codeSentTo : texts.codeFromEmail, { email: onFile ? maskEmail(onFile) : email });
  return (
    <StepPage {...frame} title={texts.enterCode} note={note}>
      <VerificationCode {...code} channel={isLetter ? 'letter' : 'email'} told={[texts.enterCode, note]} />
    </StepPage>
  );
}
