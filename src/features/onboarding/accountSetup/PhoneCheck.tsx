/*
 * Leads the member through two views of one page: first the question whether the number is theirs,
 * then the field for the code. The main button asks for a code in the first view and submits the
 * typed code in the second. The code hook reports an accepted code through onProven, and the
 * parent decides what is shown after that or after a press on back.
 */
import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useCodeWords } from '@/components/form/code/useCodeWords';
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
  const { notSent } = useCodeWords();
  const { number: value, written: number } = useMobile();
  const code = useContactCode({ kind: 'mobile', value, tell, onAccepted: onProven, checksAfter: null });
  // Returning true tells React Native that the press has been handled, so its default back action
  // doesn't run on top of onBack.
  useHardwareBack(() => {
    onBack();
    return true;
  });
  const [hasCode, setHasCode] = useState(false);
  const { resend } = code;
  // The view changes only if the request gives a true result. If resend is missing or gives
  // nothing, the value falls back to false, so the question stays and the same button can ask
  // again.
  const begin = async () => setHasCode((await resend?.()) ?? false);
  const title = hasCode ? texts.enterPhoneCodeTitle : fill(texts.verificationPhoneCodeTitle, { number });
  const note = hasCode ? fill(texts.enterPhoneCodeDesc, { number }) : texts.verificationPhoneCodeDesc;
  return (
    <StepPage
      header={header}
      title={title}
      note={note}
      onBack={onBack}
      bottom={
        <>
          {code.state === 'notSent' && !hasCode ? (
            <MessageBanner level="error">{notSent}</MessageBanner>
          ) : null}
          <AppButton title={goOn} busy={code.state === 'checking'} onPress={hasCode ? code.submit : begin} />
          <AppButton kind="outlined" title={back} onPress={onBack} />
        </>
      }
    >
      {hasCode ? (
        <VerificationCode {...code} channel="text" told={[title, note]} />
      ) : (
        <AppButton kind="link" startsLeft title={texts.notMyNumber} onPress={onChange} />
      )}
    </StepPage>
  );
}
