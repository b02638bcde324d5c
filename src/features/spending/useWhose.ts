import { useSelector } from 'react-redux';
import { getSubscriberStatus } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { accumulatorCalls } from './calls';
import { usePerson } from './people';
import { accumulators } from './state';

/** Such as "Ben's spending", or the title for the whole family. */
export function useSpendingTitle({
  isFamily,
  person,
}: Pick<ReturnType<typeof useWhose>, 'isFamily' | 'person'>) {
  const { spendingOf, spendingOfFamily, spendingYours } = useTexts('deductibles');
  if (isFamily) return spendingOfFamily;
  return person?.value ? fill(spendingOf, { name: person.value }) : spendingYours;
}

/**
 * The person whose amounts are shown. If the list of people can't be loaded, the member's own amounts are still
 * available.
 */
export function useWhose(familyFrom?: number) {
  const { state, answer, retry } = useAnswer(
    accumulators,
    accumulatorCalls.getAccumulatorPeopleListInit,
    {},
    { takesHeld: true },
  );
  const whose = usePerson(state === 'loading' ? undefined : answer, familyFrom);
  // The plan's first person is its subscriber. Anybody else must be found in the list.
  const without = useSelector(getSubscriberStatus) ? ('shown' as const) : ('failed' as const);
  const isMissing = state !== 'loading' && !answer?.relationships?.length;
  return { state: isMissing ? without : state, retry, ...whose };
}
