import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { useQuiz } from '../useQuiz';
import { useRecordStep } from '../useRecordStep';
import { useDeadlineWords } from './useDeadlineWords';

/** Opens the four questions, or the resulting checklist. */
export function QuizEntry() {
  const texts = useTexts('ageInData');
  const { navigate } = useModule<typeof layouts.digital>();
  const record = useRecordStep('MEDICARE_PLANNING_CENTER');
  const { isOpen } = useDeadlineWords();
  const { isLoading, quiz = 'finished' } = useQuiz();
  const onlyLooks = useSelector(mayOnlyLook);
  if (onlyLooks && quiz !== 'finished') return null;
  const open = () => {
    record('MEDICARE_QUIZ');
    // The checklist's page handles the case that there is none yet.
    if (quiz === 'finished') navigate('medicareEducationPage', { section: 'age_in_checklist' });
    else navigate('ageInQuiz');
  };
  const title = { new: texts.startQuiz, begun: texts.resumeQuiz, finished: texts.seeChecklist }[quiz];
  // While sign-up is open, that is the main button.
  return <AppButton kind={isOpen ? 'outlined' : 'main'} title={title} busy={isLoading} onPress={open} />;
}
