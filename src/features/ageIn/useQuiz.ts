import { useAnswer } from '@/module/useAnswer';
import { choicesIn, hasSignedUp, quizState } from './quiz/choices';
import { ageInModule } from './state';

/** The member's progress with the questions. Empty until the plan has answered. */
export function useQuiz() {
  const { state, answer } = useAnswer(ageInModule, ageInModule.calls.getQuizInfo, {}, { takesHeld: true });
  return {
    isLoading: state === 'loading',
    quiz: state === 'shown' ? quizState(answer) : undefined,
    hasSignedUp: hasSignedUp(choicesIn(answer)),
  };
}
