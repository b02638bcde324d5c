import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { VerificationCode } from '@/components/form/code/VerificationCode';
import { StepPage } from '@/components/form/StepPage';
import { useWords } from '@/components/text/useWords';
import { type TellContact, useContactCode } from '@/features/profile/parts';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { fill } from '@/texts/fill';
import { useMobile } from './useMobile';

interface PhoneCheckProps {
  tell: TellContact;
  onProven: () => void;
  onBack: () => void;
  /** Called if the number is wrong. */
  onChange: () => void;
}

/** Confirms the number for text messages. No code is sent until the member asks for it. */
export function PhoneCheck({ tell, onProven, onBack, onChange }: PhoneCheckProps) {
  const texts = useTexts('unBoxYourPlan');
  const { unboxYourPlan: header } = useTexts('appNavigation');
  const { back } = useTexts('general');
  const { goOn } = useWords();
  const { number: value, written: number } = useMobile();
  const [isAsked, setAsked] = useState(false);
  const [isAskedAgain, setAskedAgain] = useState(false);
  const code = useContactCode({ kind: 'mobile', value, tell, onAccepted: onProven, checksAfter: null });
  useHardwareBack(() => {
    onBack();
    return true;
  });
  const ask = () => {
    setAsked(true);
    return code.resend?.();
  };
  const { resend } = code;
  const askAgain = async () => {
    setAskedAgain(true);
    await resend?.();
  };
  // The page itself mentions the first code, so only later ones are announced as new.
  const state = code.state === 'sent' && !isAskedAgain ? 'typing' : code.state;
  const title = isAsked ? texts.enterPhoneCodeTitle : fill(texts.verificationPhoneCodeTitle, { number });
  const note = isAsked ? fill(texts.enterPhoneCodeDesc, { number }) : texts.verificationPhoneCodeDesc;
  return (
    <StepPage
      header={header}
      title={title}
      note={note}
      onBack={onBack}
      bottom={
        <>
          <AppButton title={goOn} busy={code.state === 'checking'} onPress={isAsked ? code.submit : ask} />
          <AppButton kind="outlined" title={back} onPress={onBack} />
        </>
      }
    >
      {isAsked ? (
        <VerificationCode
          {...code}
          state={state}
          resend={resend && askAgain}
          channel="text"
          told={[title, note]}
        />
      ) : (
        <AppButton kind="link" startsLeft title={texts.notMyNumber} onPress={onChange} />
      )}
    </StepPage>
  );
}
