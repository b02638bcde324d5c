import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { StepPage } from '@/components/form/StepPage';
import { Label } from '@/components/text/Label';
import { useTexts } from '@/member/texts';
import { STATUS } from '@/services/registration/statuses';
import { maskEmail } from '../shared/maskEmail';
import { useStep } from '../shared/useStep';
import { useTypedForm } from '../shared/useTypedForm';
import { registration } from '../state';
import { codeRequest, type Frame, type Inviting, useBasics } from './steps';

interface EmailStepProps {
  frame: Frame;
  /** The address that the plan knows: shown so that only who knows it too recognises it. */
  onFile?: string;
  /** The address that a code has proven already. */
  proof?: string;
  /** For caregivers. */
  inviting?: Inviting;
  onSent: () => void;
  onProven: () => void;
}

/** Where the code goes. */
export function EmailStep({ frame, onFile, proof, inviting, onSent, onProven }: EmailStepProps) {
  const texts = useTexts('registration');
  const basics = useBasics();
  const checks = usePersonChecks<{ emailId: string }>({ emailId: 'email' });
  const form = useTypedForm(['emailId'], checks);
  const { emailId: email } = form.values;
  const [usesOther, setUsesOther] = useState(email !== onFile);
  const writeOther = () => {
    form.change({ emailId: '' });
    setUsesOther(true);
  };
  const { ask, notice } = useStep(
    registration.actions.sendPersonalInformationRequest,
    'personalInformationStatus',
    status => status === STATUS.done && onSent(),
  );
  const send = () => {
    if (!form.check(checks)) return;
    if (email === proof) return onProven();
    return ask(codeRequest(basics, email, inviting));
  };
  const { pressOnce, isBusy } = usePress(send);
  return (
    <StepPage
      {...frame}
      title={texts.whereToSend}
      note={texts.whereToSendNote}
      bottom={
        <>
          {notice}
          <AppButton
            title={email === proof ? texts.next : texts.sendCode}
            busy={isBusy}
            onPress={pressOnce}
          />
        </>
      }
    >
      {onFile && !usesOther ? (
        <>
          <Label title={texts.email} value={maskEmail(onFile)} />
          <AppButton kind="smallLink" title={texts.otherEmail} onPress={writeOther} />
        </>
      ) : (
        <PersonField
          kind="email"
          hint={onFile ? texts.otherEmailNote : undefined}
          {...form.field('emailId')}
          onSubmitEditing={pressOnce}
        />
      )}
    </StepPage>
  );
}
