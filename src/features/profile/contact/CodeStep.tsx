import { VerificationCode } from '@/components/form/code/VerificationCode';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { type ContactKind, contactKinds } from './kinds';
import { useContactCode } from './useContactCode';

interface CodeStepProps {
  kind: ContactKind;
  /** Where the code went. */
  value: string;
  onAccepted: () => void;
}

/** The code that proves an address or a number. It has been sent already. */
export default function CodeStep({ kind, value, onAccepted }: CodeStepProps) {
  const { codeSent } = useTexts('myAccount');
  const code = useContactCode(kind, value, onAccepted);
  const { channel = 'text', write } = contactKinds[kind];
  return (
    <>
      <AppText>{fill(codeSent, { to: write(value) })}</AppText>
      <VerificationCode {...code} channel={channel} autoFocus />
    </>
  );
}
