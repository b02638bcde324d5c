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

/** Names a person and a network as the back end does. */
export const viewOf = ({ person, isFamily }: Pick<ReturnType<typeof useWhose>, 'person' | 'isFamily'>) =>
  ({ viewType: isFamily ? 'family' : 'indv', personNumber: person?.personNumber ?? '' }) as const;

/** What the plan's editors say beside the amounts of a person. Nothing, when it doesn't arrive. */
export function usePlanContent(
  name: keyof typeof PLACES,
  whose: Parameters<typeof viewOf>[0],
  networkType: 'INN' | 'OON',
) {
  const { viewType, personNumber: personNo } = viewOf(whose);
  const question = useSelector(
    (root: object) => personalisedContent(root, PLACES[name], { viewType, personNo, networkType }),
    shallowEqual,
  );
  const { answer } = useAnswer(accumulators, accumulatorCalls[name], whose.person && question);
  return answer ?? [];
}
