import { type Answered, useAnswer } from '@/module/useAnswer';
import type { Accumulators } from '@/services/member/accumulators';
import { accumulatorCalls } from './calls';
import { accumulators } from './state';
import type { useWhose } from './useWhose';

/** The limits of a person, or of the family, and how far they are used. */
export function useAccumulators({
  state,
  retry,
  person,
  isFamily,
}: ReturnType<typeof useWhose>): Answered<Accumulators> {
  const question = person && (isFamily ? {} : { personNum: person.personNumber });
  const reading = useAnswer(accumulators, accumulatorCalls.benefitAccumulatorRequest, question);
  // Without the list of people there are still the member's own amounts.
  return state === 'loading' || state === 'refused' ? { state, retry, answer: null } : reading;
}
