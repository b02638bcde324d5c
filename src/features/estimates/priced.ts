import { useSelector } from 'react-redux';
import { estimateCalls } from '@/care/calls/estimateCalls';
import type { PriceGap } from '@/care/costs/AccumulatorChart';
import { numberOf } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { formatMoney } from '@/format/money';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { EstimateEntry, SosCostDetail, SosCostRequest } from '@/services/member/estimateRecords';
import { getPartyId } from './selectors';

/** One estimate of a treatment, as every page about it needs it. */
export interface PricedEstimate extends EstimateEntry {
  carePathId: string;
  carePathName: string;
  /** The kind of service that it is of. */
  categoryName?: string;
  /** All of its providers are in the plan's preferred network, whose limits come first then. */
  isPreferred?: boolean;
}

export function useCostQuestion({
  carePathId,
  carePathName,
  estimate,
  setNo,
}: PricedEstimate): SosCostRequest {
  const partyId = useSelector(getPartyId);
  return { partyId, carePathId, carePathname: carePathName, locale: useLanguage(), setNo, estimate };
}

/** What the member pays within the network. Pages that an estimate's first page leads to find its answer there. */
export function usePrice(estimate: PricedEstimate, rules?: { takesHeld: boolean }) {
  const question = useCostQuestion(estimate);
  return useAnswer(myCareTeam, estimateCalls.getSosCostDetailRequest, question, rules);
}

/** Outside of the network, as soon as somebody wants to know. */
export function usePriceOutside(estimate: PricedEstimate, isWanted: boolean, rules?: { takesHeld: boolean }) {
  const question = useCostQuestion(estimate);
  return useAnswer(
    myCareTeam,
    estimateCalls.getSosOONCostDetailRequest,
    isWanted ? question : undefined,
    rules,
  );
}

type Total = Pick<SosCostDetail, 'visitEstimatedCostTotal' | 'costAvailability'>;

/** Undefined where there is no price, which is something else than 0. */
export function totalOf({ visitEstimatedCostTotal: total, costAvailability }: Total): string | undefined {
  const status = costAvailability?.status;
  if (status === 'NOT_AVAILABLE') return undefined;
  // Care without any cost comes as null. Without a status nothing is known.
  const amount = total === null && status ? 0 : numberOf(total);
  return amount === null || amount < 0 ? undefined : formatMoney(amount);
}

/** What the price leaves out, for the charts: care without a price is something else than care without a cost. */
export function gapOf(price: Total): PriceGap | undefined {
  if (totalOf(price) === undefined) return 'all';
  return price.costAvailability?.status === 'PARTIALLY_AVAILABLE' ? 'part' : undefined;
}
