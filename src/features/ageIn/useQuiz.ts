import { useAnswer } from '@/module/useAnswer';
import { choicesIn, hasSignedUp, quizState } from './quiz/choices';
import { ageInModule } from './state';

/** What the plan knows of the member's answers. Nothing is known before it has said so. */
export function useQuiz() {
  const { state, answer } = useAnswer(ageInModule, ageInModule.calls.getQuizInfo, {}, { takesHeld: true });
  return {
    isLoading: state === 'loading',
    quiz: state === 'shown' ? quizState(answer) : undefined,
    hasSignedUp: hasSignedUp(choicesIn(answer)),
  };
}
