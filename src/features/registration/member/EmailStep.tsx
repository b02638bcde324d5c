import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { Label } from '@/components/text/Label';
import { useTexts } from '@/member/texts';
import { maskEmail } from '@/services/registration/maskEmail';
import { STATUS } from '@/services/registration/statuses';
import { useStep } from '../shared/useStep';
import { useTypedForm } from '../shared/useTypedForm';
import { registration } from '../state';
import { codeRequest, type Frame, type Inviting, useBasics } from './steps';

interface EmailStepProps {
  frame: Frame;
  /** The plan's address for the member, partly hidden. Caregivers type the address at which they were invited. */
  onFile?: string;
  /** Set for caregivers. */
  inviting?: Inviting;
  /** Called with false if the person has a code already. */
  onDone: (isSent: boolean) => void;
}

/** Asks where to send the code. */
export function EmailStep({ frame, onFile, inviting, onDone }: EmailStepProps) {
  const texts = useTexts('registration');
  const basics = useBasics();
  const checks = usePersonChecks<{ emailId: string }>({ emailId: 'email' });
  const form = useTypedForm(['emailId'], checks);
  const email = onFile ? '' : form.values.emailId;
  const { ask, notice } = useStep(
    registration.actions.sendPersonalInformationRequest,
    'personalInformationStatus',
    status => {
      if (status === STATUS.done) return onDone(true);
      if (status !== STATUS.noMatch) return false;
      form.check([{ fails: () => true, message: texts.invitedElsewhere, fields: ['emailId'] }]);
    },
  );
  const send = () => {
    if (!onFile && !form.check(checks)) return;
    return ask(codeRequest(basics, email, inviting));
  };
  const { pressOnce, isBusy } = usePress(send);
  return (
    <StepPage
      {...frame}
      title={texts.whereToSend}
      note={onFile ? texts.codeToFileNote : texts.whereToSendNote}
      bottom={
        <>
          {notice}
          <AppButton title={texts.sendCode} busy={isBusy} onPress={pressOnce} />
          {/* Phones may load the page anew while somebody reads their email. */}
          <AppButton
            kind="link"
            title={texts.haveCode}
            onPress={() => (onFile || form.check(checks)) && onDone(false)}
          />
        </>
      }
    >
      {onFile ? (
        <>
          <Label title={texts.email} value={maskEmail(onFile)} />
          <PhoneText variant="note">{texts.noMailThere}</PhoneText>
        </>
      ) : (
        <PersonField kind="email" {...form.field('emailId')} onSubmitEditing={pressOnce} />
      )}
    </StepPage>
  );
}
