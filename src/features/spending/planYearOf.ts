import { endOfYear } from 'date-fns/endOfYear';
import { max } from 'date-fns/max';
import { setYear } from 'date-fns/setYear';
import { readDate } from '@/format/readDate';
import type { CoveragePeriod } from '@/services/member/benefits';

interface Known {
  period?: Partial<CoveragePeriod>;
  /** The first day for which the amounts count. */
  benefitEffectiveDate?: string;
}

const day = (text = '') => (text ? readDate(text) : undefined);

/**
 * The dates between which the amounts count. Some plans send the whole period, others only its first day. In that case,
 * it ends with the year.
 */
export function planYearOf({ period, benefitEffectiveDate }: Known, today = new Date()) {
  const from = day(period?.effectiveDate) ?? day(benefitEffectiveDate);
  if (!from) return undefined;
  const to = day(period?.expirationDate) ?? endOfYear(max([from, today]));
  return { from, to: to < from ? setYear(to, from.getFullYear()) : to };
}
