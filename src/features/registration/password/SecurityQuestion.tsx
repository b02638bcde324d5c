import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppInput } from '@/components/form/AppInput';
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
  const questions = Object.entries(asked);
  const form = useForm<Answers>(Object.fromEntries(questions.map(([question]) => [answerKey(question), ''])));
  useTypingCount(form.values, TYPING);
  const [problem, setProblem] = useState<string>();
  const { ask, notice } = useStep(
    resetPassword.actions.verifySecurityQuestionsCodeRequest,
    'verifySecurityQuestionsCodeStatus',
    status => (status === STATUS.done ? navigate('createConfirmPassword') : setProblem(texts.answersWrong)),
  );
  const send = () => {
    sendEvent('SecurityQuestion scenario', 'security question', 'validating data');
    const answers = Object.fromEntries(Object.entries(form.values).filter(([, answer]) => answer.trim()));
    // The plan decides how many answers are enough.
    const isEmpty = !Object.keys(answers).length;
    setProblem(isEmpty ? texts.answersMissing : undefined);
    return isEmpty ? undefined : ask({ appId, token, answers });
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
          {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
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
