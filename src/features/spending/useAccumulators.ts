import { useSelector } from 'react-redux';
import { getSubscriberStatus } from '@/member/plan/memberFlags';
import { type Answered, useAnswer } from '@/module/useAnswer';
import type { Accumulators } from '@/services/member/accumulators';
import { accumulatorCalls } from './calls';
import { accumulators } from './state';
import type { useWhose } from './useWhose';

/** The limits of a person or the family, and how much of them is used. */
export function useAccumulators(whose: ReturnType<typeof useWhose>): Answered<Accumulators> {
  const { state, retry, people, person, isFamily } = whose;
  const isSubscriber = useSelector(getSubscriberStatus);
  const isOneOfSeveral = people.length > 1 && !isFamily;
  // Most subscribers first see the totals of the whole contract. These don't depend on the list of people, so both are
  // loaded at the same time.
  const isKnown = person || isSubscriber;
  const question = isOneOfSeveral ? { personNum: person?.personNumber } : isKnown && {};
  const reading = useAnswer(accumulators, accumulatorCalls.benefitAccumulatorRequest, question || undefined);
  return state === 'shown' ? reading : { state, retry, answer: null };
}
