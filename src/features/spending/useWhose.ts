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
 * The person whose amounts are shown. If the list of people can't be loaded, the subscriber's own amounts are
 * still available.
 */
export function useWhose(familyFrom?: number) {
  const { state, answer, retry } = useAnswer(
    accumulators,
    accumulatorCalls.getAccumulatorPeopleListInit,
    {},
    { takesHeld: true },
  );
  const whose = usePerson(state === 'loading' ? undefined : answer, familyFrom);
  const known = whose.person ? ('shown' as const) : ('failed' as const);
  return { state: state === 'loading' || state === 'refused' ? state : known, retry, ...whose };
}
