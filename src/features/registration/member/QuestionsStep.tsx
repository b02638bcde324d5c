import { useRef, useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { StepPage } from '@/components/form/StepPage';
import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { type Judged, STATUS } from '@/services/registration/statuses';
import { getOnlyTransactionId } from '@/services/transaction';
import type { RequestFailure } from '../calls/reasons';
import { SecurityQuestions } from '../questions/SecurityQuestions';
import { useSecurityQuestions } from '../questions/useSecurityQuestions';
import { toSignIn } from '../shared/leave';
import { useHurdles } from '../shared/useStep';
import { registration } from '../state';
import { type Credentials, type Frame, type Role, useBasics } from './steps';

interface QuestionsStepProps {
  frame: Frame;
  registrationType?: Role;
  credentials: Credentials;
  /** The address that a code has confirmed. */
  email?: string;
  onCreated: () => void;
}

/** The last step. Sending the answers creates the account. */
export function QuestionsStep({
  frame,
  registrationType = 'member',
  credentials,
  email,
  onCreated,
}: QuestionsStepProps) {
  const texts = useTexts('registration');
  const { token } = useBasics();
  const { form, take } = useSecurityQuestions(credentials.userId);
  const hurdles = useHurdles();
  const [refusal, setRefusal] = useState('');
  const wasUnanswered = useRef(false);
  const sending = useSending(registration.actions.sendSecurityHintsRequest, {
    // Cancelling already asks for confirmation.
    isWritten: false,
    words: { sent: texts.accountReady, refused: texts.notCreatedTitle, unknown: texts.createdUnknown },
    accepts: answer => {
      const status = answer ? answer.securityHintsStatus : null;
      if (wasUnanswered.current) {
        // Nobody else can have created the account, so the lost answer was a success.
        if (status === STATUS.hasAccount) return true;
        // Either the account was created with this token, or the token has expired. Signing in is the only way to find
        // out.
        if (status === STATUS.tokenExpired) return undefined;
      }
      return status === null ? undefined : status === STATUS.done;
    },
    succeeded: onCreated,
    // The account may have been created all the same.
    mayHaveArrived: failure =>
      wasUnanswered.current || (failure as RequestFailure).identificationStatus === 'ServerError',
    failed: (end, failure) => {
      wasUnanswered.current = end === 'unknown';
      if (end === 'unknown') return;
      const answer = failure as Judged & { securityHintsStatus?: string };
      const status = answer.securityHintsStatus;
      if (status && hurdles.meets(status, answer)) return;
      setRefusal(status === STATUS.userIdTaken ? texts.userIdTaken : texts.notCreated);
    },
  });
  const create = () => {
    const questionsAndAnswers = take();
    if (!questionsAndAnswers) return;
    setRefusal('');
    hurdles.clear();
    return sending.send({
      role: registrationType,
      ...credentials,
      questionsAndAnswers,
      updateEOB: null,
      securityToken: token,
      transactionId: getOnlyTransactionId(),
      email: email || undefined,
    });
  };
  const isUnknown = sending.state === 'unknown';
  return (
    <StepPage
      {...frame}
      onBack={sending.isResting ? () => {} : frame.onBack}
      title={texts.chooseQuestions}
      note={texts.chooseQuestionsNote}
      bottom={
        <>
          {hurdles.notice}
          {refusal ? (
            <MessageBanner level="error" title={texts.notCreatedTitle}>
              {refusal}
            </MessageBanner>
          ) : null}
          {isUnknown ? (
            <MessageBanner level="warning" title={texts.createdUnknownTitle}>
              {texts.createdUnknown}
            </MessageBanner>
          ) : null}
          <AppButton
            title={isUnknown ? texts.lookAgain : texts.createAccount}
            busy={sending.state === 'sending'}
            onPress={isUnknown ? sending.findOut : create}
          />
          {isUnknown ? (
            <AppButton
              kind="outlined"
              title={texts.tryToSignIn}
              onPress={() => toSignIn(credentials.userId)}
            />
          ) : null}
        </>
      }
    >
      <SecurityQuestions form={form} isResting={sending.isResting} />
    </StepPage>
  );
}
