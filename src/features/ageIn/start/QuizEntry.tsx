import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { quizState } from '../quiz/choices';
import type { layouts } from '../screens';
import { ageInModule } from '../state';
import { useRecordStep } from '../useRecordStep';

/** To the four questions, or to the checklist that came of them. */
export function QuizEntry() {
  const texts = useTexts('ageInData');
  const { navigate } = useModule<typeof layouts.digital>();
  const record = useRecordStep('MEDICARE_PLANNING_CENTER');
  const { state, answer } = useAnswer(ageInModule, ageInModule.calls.getQuizInfo, {});
  const quiz = quizState(answer);
  const open = () => {
    record('MEDICARE_QUIZ');
    if (quiz === 'finished') navigate('medicareEducationPage', { section: 'age_in_checklist' });
    else navigate('ageInQuiz');
  };
  const title = { new: texts.startQuiz, begun: texts.resumeQuiz, finished: texts.seeChecklist }[quiz];
  return <AppButton title={title} busy={state === 'loading'} onPress={open} />;
}
