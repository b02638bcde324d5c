import { estimateCalls } from '@/care/calls/estimateCalls';
import { reachesMaximum } from '@/care/costs/planYear';
import { numberOf } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useAnswer } from '@/module/useAnswer';
import type { ComparedEstimate } from '@/services/member/estimateRecords';
import { type PricedEstimate, useCostQuestion } from '../priced';
import { isPartly } from './partly';

/**
 * True if the missing prices can't cost the member more, because each estimate already reaches their out-of-pocket
 * maximum. The comparison doesn't include the limits, so they are taken from the price of one estimate. They are the
 * same for all.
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
