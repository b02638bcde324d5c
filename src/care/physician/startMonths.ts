import { addMonths } from 'date-fns/addMonths';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isValid } from 'date-fns/isValid';
import { max } from 'date-fns/max';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subDays } from 'date-fns/subDays';
import { formatDate } from '@/format/formatDate';

/** After this day of the month, a new physician is only valid from the next month. */
const LAST_DAY_FOR_THIS_MONTH = 7;
/** The number of months to choose from. Members who need a doctor don't plan further ahead. */
const MOST_MONTHS = 3;

const SLASHES = /^(\d\d)\/(\d\d)\/(\d{4})$/;

/** Reads a day such as "03/15/2025", "2025-03-15" or a timestamp. Returns the fallback for anything else. */
export function normalizePcpDate(text: string | null | undefined, fallback = new Date()): Date {
  const iso = text?.replace(SLASHES, '$3-$1-$2').slice(0, 10);
  const date = iso && /^\d{4}-\d\d-\d\d$/.test(iso) ? parseISO(iso) : undefined;
  if (date && isValid(date)) return date;
  return isValid(fallback) ? fallback : new Date();
}

/** The first day of the month that many months later, in the back end's format. */
const formatPcpMonthValue = (text: string | null | undefined, months = 0, fallback?: Date) =>
  formatDate(startOfMonth(addMonths(normalizePcpDate(text, fallback), months)), 'MM/dd/yyyy') ?? '';

/** The first day of that month. */
const getSafeMonthStartValue = (text: string | null | undefined, fallback?: Date) =>
  formatPcpMonthValue(text, 0, fallback);

interface MonthEntry {
  value?: string | null;
  date?: string | null;
}

/** The options to choose from, without entries that aren't valid days. */
export const normalizePcpMonthArray = (entries: readonly MonthEntry[] = []): { value: string }[] =>
  entries.flatMap(({ value, date }) => {
    const day = value || date;
    return day && SLASHES.test(day) && isValid(parseISO(day.replace(SLASHES, '$3-$1-$2')))
      ? [{ value: day }]
      : [];
  });

interface PlanTime {
  planEffectiveDate?: string;
  planExpirationDate?: string;
  expirationDate?: string;
}

/** The first day of the first month that a physician who joins the network on this day is in it from the start. */
const firstMonthAfter = (joins: string) => startOfMonth(addMonths(subDays(normalizePcpDate(joins), 1), 1));

/**
 * The days from which a new physician can be valid: the first of this month or of the following ones, as long as the
 * plan runs. They start later if the plan does, or if the physician `joins` the network later.
 */
export function startMonths(plan: PlanTime | undefined, today = new Date(), joins?: string) {
  const thisMonth = startOfMonth(today);
  const planStart = plan && startOfMonth(normalizePcpDate(plan.planEffectiveDate, today));
  const planEnd = plan?.planExpirationDate ?? plan?.expirationDate;
  const last = plan && startOfMonth(normalizePcpDate(planEnd, today));
  const isTooLate = today.getDate() > LAST_DAY_FOR_THIS_MONTH;
  const isPlansFirst = planStart !== undefined && isSameMonth(planStart, today);
  const soonest = isTooLate && !isPlansFirst ? addMonths(thisMonth, 1) : thisMonth;
  const first = max([soonest, ...(planStart ? [planStart] : []), ...(joins ? [firstMonthAfter(joins)] : [])]);
  const firstMonth = getSafeMonthStartValue(null, first);
  const months = Array.from({ length: MOST_MONTHS }, (_, later) => ({
    value: formatPcpMonthValue(firstMonth, later),
  }));
  // Keeps the first day in any case, so that there is always one to choose.
  return normalizePcpMonthArray(months).filter(
    ({ value }, later) => later === 0 || !last || normalizePcpDate(value) <= last,
  );
}
