import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { endOfMonth } from 'date-fns/endOfMonth';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subDays } from 'date-fns/subDays';
import { dayOf } from '@/format/dayOf';
import { readDate } from '@/format/readDate';
import { law } from '@/texts/law';

/**
 * The state of sign-up: not open yet, open, or open with a later start. After it was missed: waiting for the next
 * general sign-up, or in it.
 */
type State = 'ahead' | 'open' | 'late' | 'missed' | 'again';

/** The dates for signing up for Medicare, as texts such as "2027-05-31". */
export interface MedicareWindow {
  state: State;
  /** The 65th birthday. */
  birthday: string;
  opens: string;
  closes: string;
  /** The next date that matters. It is never in the past. */
  deadline: string;
  /** When cover starts for people who sign up by the deadline. */
  cover: string;
  /** When tasks are due that should be done three or six months before. */
  due: Readonly<Record<3 | 6, string>>;
  /** The first day on which Medicare can cover them. Tax credits for other plans end then. */
  first: string;
  /** When free Part A starts for people who sign up today. */
  partA: string;
  /** The last day to choose a medicine plan or Medicare Advantage. */
  plansUntil: string;
  /** The last day on which no insurer may refuse to sell them a supplement. */
  supplementUntil: string;
}

const firstOf = (month: Date, months = 0) => dayOf(addMonths(startOfMonth(month), months));
const later = (one: string, other: string) => (one > other ? one : other);
const lastOf = (month: Date, months = 0) => dayOf(endOfMonth(addMonths(startOfMonth(month), months)));

const { monthsAround65, laterSignUp, monthsPartAReachesBack, monthsForPlans, monthsForSupplement } =
  law.medicare;

/** The next general sign-up period for people who missed their own, or the current one. */
function nextSignUp(today: string) {
  const year = Number(today.slice(0, 4)) + (today.slice(5) > laterSignUp.to ? 1 : 0);
  return { opens: `${year}-${laterSignUp.from}`, closes: `${year}-${laterSignUp.to}` };
}

/** The last day for a supplement, counted from the start of Part B. */
const supplementFrom = (cover: string) => lastOf(parseISO(cover), monthsForSupplement - 1);

/** Undefined without a birthday, because a wrong guess could cost the member money. */
export function medicareWindow(born: string | undefined, today: string): MedicareWindow | undefined {
  const birth = readDate(born ?? '');
  const now = readDate(today);
  if (!birth || !now) return undefined;
  const birthday = addYears(birth, 65);
  // People born on the first of a month count as born in the month before.
  const month = subDays(birthday, 1);
  const own = {
    birthday: dayOf(birthday),
    opens: firstOf(month, -monthsAround65),
    closes: lastOf(month, monthsAround65),
    due: { 3: firstOf(month, -3), 6: firstOf(month, -6) },
    first: firstOf(month),
    partA: later(firstOf(month), firstOf(now, -monthsPartAReachesBack)),
    plansUntil: lastOf(month, monthsAround65),
  };
  const inTime = lastOf(month, -1);
  const signingUpBy = (deadline: string, cover: string) => ({
    deadline,
    cover,
    supplementUntil: supplementFrom(cover),
  });
  if (today <= inTime)
    return {
      ...own,
      state: today < own.opens ? 'ahead' : 'open',
      ...signingUpBy(inTime, own.first),
    };
  if (today <= own.closes) return { ...own, state: 'late', ...signingUpBy(lastOf(now), firstOf(now, 1)) };
  const { opens, closes } = nextSignUp(today);
  const start = parseISO(later(opens, today));
  const cover = firstOf(start, 1);
  return {
    ...own,
    state: opens > today ? 'missed' : 'again',
    opens,
    closes,
    plansUntil: lastOf(parseISO(cover), monthsForPlans - 1),
    ...signingUpBy(lastOf(start), cover),
  };
}
