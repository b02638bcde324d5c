/*
 * Fetches one of three editors' notes for the person and network on screen. The name selects both
 * a place in `PLACES` and a call in `accumulatorCalls`, so a key has to exist in both under the
 * same spelling.
 */
import { shallowEqual, useSelector } from 'react-redux';
import { personalisedContent } from '@/member/personalisedContent';
import { useAnswer } from '@/module/useAnswer';
import { accumulatorCalls } from '../calls';
import { accumulators } from '../state';
import type { useWhose } from '../useWhose';

const PLACES = {
  planActivityDonutContent: 'plan-use/planactivitydonut-rightside',
  planActivityFooterContent: 'plan-use/planactivity-footer',
  planBreakdownContent: 'plan-use-insights-accumwise/planbreakdowngraph-bottom',
} as const;

/** Identifies a person and network in the back end's format. */
export const viewOf = ({ person, isFamily }: Pick<ReturnType<typeof useWhose>, 'person' | 'isFamily'>) =>
  ({ viewType: isFamily ? 'family' : 'indv', personNumber: person?.personNumber ?? '' }) as const;

/** The editors' notes for a person's amounts. Undefined if they can't be loaded. */
export function usePlanContent(
  name: keyof typeof PLACES,
  whose: Parameters<typeof viewOf>[0],
  networkType: 'INN' | 'OON',
) {
  const { viewType, personNumber: personNo } = viewOf(whose);
  // With `shallowEqual`, a newly built question with the same fields counts as unchanged and
  // causes no new render.
  const question = useSelector(
    (root: object) => personalisedContent(root, PLACES[name], { viewType, personNo, networkType }),
    shallowEqual,
  );
  // Until a person is known, no question with an empty person number is passed on.
  const { answer } = useAnswer(accumulators, accumulatorCalls[name], whose.person && question);
  return answer ?? [];
}
