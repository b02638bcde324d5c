import { numberOf } from '@/care/selectors';
import { formatMoney } from '@/format/money';
import type { ComparedEstimate } from '@/services/member/estimateRecords';
import { fill } from '@/texts/fill';
import type { SetsOfServicesCompareTexts } from '@/texts/setsOfServicesCompare';

type VerdictTexts = Pick<
  SetsOfServicesCompareTexts,
  'costsLess' | 'insteadOf' | 'costsLeast' | 'costTheSame'
>;

/**
 * Says which estimate is the cheapest, and by how much. Undefined if any price is incomplete, because that estimate
 * would win unfairly.
 */
export function verdictOn(estimates: readonly ComparedEstimate[], texts: VerdictTexts) {
  const isKnown = estimates.every(
    ({ costAvailability, visitEstimatedCostTotal }) =>
      costAvailability?.status === 'AVAILABLE' && numberOf(visitEstimatedCostTotal) !== null,
  );
  const sorted = estimates
    .map(({ estimate, visitEstimatedCostTotal }) => ({
      estimate,
      total: numberOf(visitEstimatedCostTotal) ?? 0,
    }))
    .sort((one, other) => one.total - other.total);
  const [least, second] = sorted;
  if (!isKnown || !least || !second) return undefined;
  if (least.total === second.total)
    return sorted.at(-1)?.total === least.total ? { title: texts.costTheSame } : undefined;
  const values = {
    name: least.estimate,
    difference: formatMoney(second.total - least.total),
    least: formatMoney(least.total),
    other: formatMoney(second.total),
  };
  return sorted.length === 2
    ? { title: fill(texts.costsLess, values), text: fill(texts.insteadOf, values) }
    : { title: fill(texts.costsLeast, values) };
}
