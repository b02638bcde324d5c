import { estimateCalls } from '@/care/calls/estimateCalls';
import { reachesMaximum } from '@/care/costs/planYear';
import { numberOf } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useAnswer } from '@/module/useAnswer';
import type { ComparedEstimate } from '@/services/member/estimateRecords';
import { type PricedEstimate, useCostQuestion } from '../priced';
import { isPartly } from './partly';

/**
 * Whether what the estimates leave out costs nothing more, as the member reaches the most that they pay in a year with
 * each of them. A comparison doesn't tell the limits; the price of one estimate does, and they are the same for all.
 */
export function useIsWhole(
  path: Pick<PricedEstimate, 'carePathId' | 'carePathName'>,
  estimates: readonly ComparedEstimate[],
) {
  const partly = estimates.filter(isPartly);
  const [first] = partly;
  const question = useCostQuestion({ ...path, estimate: first?.estimate ?? '', setNo: first?.setNo ?? '' });
  const { state, answer } = useAnswer(
    myCareTeam,
    estimateCalls.getSosCostDetailRequest,
    first ? question : undefined,
  );
  if (state === 'loading') return true;
  return partly.every(
    ({ visitEstimatedCostTotal }) =>
      answer && reachesMaximum(answer, 'inNetwork', numberOf(visitEstimatedCostTotal) ?? 0),
  );
}
