import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppInput } from '@/components/form/AppInput';
import { usePersonWords } from '@/components/form/person/usePersonWords';
import { StepPage } from '@/components/form/StepPage';
import { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { SecurityQuestions } from '@/services/registration/identification';
import { STATUS } from '@/services/registration/statuses';
import type { resetPasswordLayouts } from '../screens';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useStep } from '../shared/useStep';
import { useTypingCount } from '../shared/useTypingCount';
import { resetPassword } from '../state';
import { LastDigits } from './LastDigits';
import { type Identified, useBasics } from './recovery';

const TYPING = [
  'SecurityQuestion scenario',
  'security question',
  'user has to answer the security questions to reset password',
] as const;

const answerKey = (question: string) => question.replace('Q', 'A');
type Answers = Readonly<Record<string, string>>;

/** Asks the security questions that the person chose for their account. */
export default function SecurityQuestion({ data = {} }: Identified) {
  const [questions, setQuestions] = useState(data.questions ?? {});
  const isAsked = Object.values(questions).some(Boolean);
  return isAsked ? <Questions asked={questions} /> : <LastDigits onAsked={setQuestions} />;
}

/** The answers are only stored in this component. */
function Questions({ asked }: { asked: SecurityQuestions }) {
  const texts = useTexts('usernameAndPassword');
  const { next } = useTexts('registration');
  const { navigate } = useModule<typeof resetPasswordLayouts.frog>();
  const { appId, token } = useBasics();
  const { missing } = usePersonWords();
  const questions = Object.entries(asked);
  const givenIn = (answers: Answers) =>
    Object.fromEntries(Object.entries(answers).filter(([, answer]) => answer.trim()));
  // The plan decides how many answers are enough.
  const checks = [
    {
      fails: (answers: Answers) => !Object.keys(givenIn(answers)).length,
      message: missing,
      fields: questions.map(([question]) => answerKey(question)),
    },
  ];
  const form = useForm<Answers>(Object.fromEntries(questions.map(([question]) => [answerKey(question), ''])));
  useTypingCount(form.values, TYPING);
  const [isWrong, setWrong] = useState(false);
  const { ask, notice } = useStep(
    resetPassword.actions.verifySecurityQuestionsCodeRequest,
    'verifySecurityQuestionsCodeStatus',
    status => (status === STATUS.done ? navigate('createConfirmPassword') : setWrong(true)),
  );
  const send = () => {
    sendEvent('SecurityQuestion scenario', 'security question', 'validating data');
    setWrong(false);
    return form.check(checks) ? ask({ appId, token, answers: givenIn(form.values) }) : undefined;
  };
  const { pressOnce, isBusy } = usePress(send);
  return (
    <StepPage
      {...useRecoveryHeader()}
      title={texts.byQuestions}
      note={texts.byQuestionsNote}
      bottom={
        <>
          {notice}
          {isWrong ? <MessageBanner level="error">{texts.answersWrong}</MessageBanner> : null}
          <AppButton title={next} busy={isBusy} onPress={pressOnce} />
        </>
      }
    >
      {questions.map(([question, words], index) => (
        <AppInput
          key={question}
          label={words}
          isSecret
          autoComplete="off"
          autoCorrect={false}
          spellCheck={false}
          {...form.field(answerKey(question))}
          onSubmitEditing={index === questions.length - 1 ? pressOnce : undefined}
        />
      ))}
    </StepPage>
  );
}
