import { useAnswer } from '@/module/useAnswer';
import { accumulatorCalls } from './calls';
import { usePerson } from './selectors';
import { accumulators } from './state';

/** Whose amounts the page shows, once the plan has told who is on it. */
export function useWhose(familyFrom?: number) {
  const { state, answer, retry } = useAnswer(
    accumulators,
    accumulatorCalls.getAccumulatorPeopleListInit,
    {},
    { takesHeld: true },
  );
  return { state, retry, ...usePerson(state === 'loading' ? undefined : (answer ?? null), familyFrom) };
}
