import { VerificationCode } from '@/components/form/code/VerificationCode';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { contactKinds } from './kinds';
import { useContactCode } from './useContactCode';

type CodeStepProps = Omit<Parameters<typeof useContactCode>[0], 'checksAfter' | 'isSent'>;

/** Asks for the code that confirms an email address or phone number. The code has already been sent. */
export function CodeStep(props: CodeStepProps) {
  const { kind, value } = props;
  const { codeSent } = useTexts('myAccount');
  const code = useContactCode({ ...props, isSent: true });
  const { channel = 'text', write } = contactKinds[kind];
  const sent = fill(codeSent, { to: write(value) });
  return (
    <>
      <AppText>{sent}</AppText>
      <VerificationCode {...code} channel={channel} told={[sent]} />
    </>
  );
}
