import { useAnswer } from '@/module/useAnswer';
import { accumulatorCalls } from './calls';
import { usePerson } from './people';
import { accumulators } from './state';

/** Whose amounts the page shows. When the plan doesn't tell who is on it, there are still the member's own. */
export function useWhose(familyFrom?: number) {
  const { state, answer, retry } = useAnswer(
    accumulators,
    accumulatorCalls.getAccumulatorPeopleListInit,
    {},
    { takesHeld: true },
  );
  const whose = usePerson(state === 'loading' ? undefined : answer, familyFrom);
  return { state: state === 'failed' ? ('shown' as const) : state, retry, ...whose };
}
