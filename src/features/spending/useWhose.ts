import { useAnswer } from '@/framework/module/useAnswer';
import { accumulatorCalls } from './calls';
import { accumulators } from './state';
import { usePerson } from './usePerson';

/** Whose amounts the page shows, once the plan has told who is on it. */
export function useWhose() {
  const { state, answer, retry } = useAnswer(
    accumulators,
    accumulatorCalls.getAccumulatorPeopleListInit,
    {},
    { takesHeld: true },
  );
  return { state, retry, ...usePerson(answer) };
}
