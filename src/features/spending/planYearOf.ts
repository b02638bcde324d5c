import { endOfYear } from 'date-fns/endOfYear';
import { max } from 'date-fns/max';
import { setYear } from 'date-fns/setYear';
import { readDate } from '@/format/readDate';
import type { CoveragePeriod } from '@/services/member/benefits';

interface Known {
  period?: Partial<CoveragePeriod>;
  /** The first day that the amounts count from. */
  benefitEffectiveDate?: string;
}

const day = (text = '') => (text ? readDate(text) : undefined);

/** From when until when the amounts count. A plan tells its period, or only its first day: then it ends with the year. */
export function planYearOf({ period, benefitEffectiveDate }: Known, today = new Date()) {
  const from = day(period?.effectiveDate) ?? day(benefitEffectiveDate);
  if (!from) return undefined;
  const to = day(period?.expirationDate) ?? endOfYear(max([from, today]));
  return { from, to: to < from ? setYear(to, from.getFullYear()) : to };
}
