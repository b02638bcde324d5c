import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppInput } from '@/components/form/AppInput';
import { StepPage } from '@/components/form/StepPage';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { STATUS } from '@/services/registration/statuses';
import type { resetPasswordLayouts } from '../screens';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { useStep } from '../shared/useStep';
import { useTypingCount } from '../shared/useTypingCount';
import { resetPassword } from '../state';
import { type Identified, useBasics } from './recovery';

const TYPING = [
  'SecurityQuestion scenario',
  'security question',
  'user has to answer the security questions to reset password',
] as const;

const answerKey = (question: string) => question.replace('Q', 'A');

/** The questions that somebody chose with their account. What they answer stays on this page. */
export default function SecurityQuestion({ data = {} }: Identified) {
  const texts = useTexts('usernameAndPassword');
  const { next } = useTexts('registration');
  const { navigate } = useModule<typeof resetPasswordLayouts.frog>();
  const { appId, token } = useBasics();
  const [answers, setAnswers] = useState<Readonly<Record<string, string>>>({});
  useTypingCount(answers, TYPING);
  const [isWrong, setWrong] = useState(false);
  const { ask, notice } = useStep(
    resetPassword.actions.verifySecurityQuestionsCodeRequest,
    'verifySecurityQuestionsCodeStatus',
    status => (status === STATUS.done ? navigate('createConfirmPassword') : setWrong(true)),
  );
  const send = () => {
    sendEvent('SecurityQuestion scenario', 'security question', 'validating data');
    const isAnswered = Object.values(answers).some(answer => answer.trim());
    setWrong(!isAnswered);
    return isAnswered ? ask({ appId, token, answers }) : undefined;
  };
  const { pressOnce, isBusy } = usePress(send);
  const questions = Object.entries(data.questions ?? {});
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
          value={answers[answerKey(question)] ?? ''}
          onChangeText={answer => {
            setWrong(false);
            setAnswers(others => ({ ...others, [answerKey(question)]: answer }));
          }}
          autoComplete="off"
          autoCorrect={false}
          spellCheck={false}
          onSubmitEditing={index === questions.length - 1 ? pressOnce : undefined}
        />
      ))}
    </StepPage>
  );
}
