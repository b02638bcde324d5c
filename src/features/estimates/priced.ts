import { useSelector } from 'react-redux';
import { estimateCalls } from '@/care/calls/estimateCalls';
import type { PriceGap } from '@/care/costs/AccumulatorChart';
import { numberOf } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { formatMoney } from '@/format/money';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { EstimateEntry, SosCostDetail, SosCostRequest } from '@/services/member/estimateRecords';
import { getChoices, getPartyId } from './selectors';

/** An estimate of a treatment, with the data that all its pages need. */
export interface PricedEstimate extends EstimateEntry {
  carePathId: string;
  carePathName: string;
  /** The category of the treatment. */
  categoryName?: string;
  /** All providers are in the plan's preferred network, so its limits come first. */
  isPreferred?: boolean;
}

export function useCostQuestion({
  carePathId,
  carePathName,
  estimate,
  setNo,
}: PricedEstimate): SosCostRequest {
  const partyId = useSelector(getPartyId);
  const choices = useSelector(getChoices);
  return { partyId, carePathId, carePathname: carePathName, locale: useLanguage(), setNo, estimate, choices };
}

/** What the member pays within the network. The pages that open from an estimate's first page reuse its answer. */
export function usePrice(estimate: PricedEstimate, rules?: { takesHeld: boolean }) {
  const question = useCostQuestion(estimate);
  return useAnswer(myCareTeam, estimateCalls.getSosCostDetailRequest, question, rules);
}

/** The price outside the network, which is only requested when the member asks for it. */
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

/** Undefined if there is no price, as opposed to a price of 0. */
export function totalOf({ visitEstimatedCostTotal: total, costAvailability }: Total): string | undefined {
  const status = costAvailability?.status;
  if (status === 'NOT_AVAILABLE') return undefined;
  // If care costs nothing, the total is null. Without a status, however, the price is unknown.
  const amount = total === null && status ? 0 : numberOf(total);
  return amount === null || amount < 0 ? undefined : formatMoney(amount);
}

/**
 * How much of the price is missing, for the charts. Care without a known price isn't the same as care that costs
 * nothing.
 */
export function gapOf(price: Total): PriceGap | undefined {
  if (totalOf(price) === undefined) return 'all';
  return price.costAvailability?.status === 'PARTIALLY_AVAILABLE' ? 'part' : undefined;
}
