import { numberOf } from '@/care/selectors';
import { formatMoney } from '@/format/money';
import type { ComparedEstimate } from '@/services/member/estimateRecords';

interface VerdictTexts {
  /** "[name]" costs "[difference]" less; "[least]" and "[other]" are the totals. */
  costsLess: string;
  insteadOf: string;
  costsLeast: string;
  costTheSame: string;
}

/** Which estimate is the cheapest, and by how much. Nothing where a price leaves something out: it would win unfairly. */
export function verdictOn(estimates: readonly ComparedEstimate[], texts: VerdictTexts) {
  const isKnown = estimates.every(({ costAvailability }) => costAvailability?.status === 'AVAILABLE');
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
  const fill = (text: string) =>
    text
      .replace('[name]', least.estimate)
      .replace('[difference]', formatMoney(second.total - least.total))
      .replace('[least]', formatMoney(least.total))
      .replace('[other]', formatMoney(second.total));
  return sorted.length === 2
    ? { title: fill(texts.costsLess), text: fill(texts.insteadOf) }
    : { title: fill(texts.costsLeast) };
}
