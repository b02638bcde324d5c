import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { endOfMonth } from 'date-fns/endOfMonth';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subDays } from 'date-fns/subDays';
import { dayOf } from '@/format/dayOf';
import { readDate } from '@/format/readDate';
import { law } from '@/texts/law';

/** How sign-up stands: not open yet, open, open with a later start; or missed, with the next one to come or running. */
type State = 'ahead' | 'open' | 'late' | 'missed' | 'again';

/** When somebody can sign up for Medicare. All days are texts such as "2027-05-31". */
export interface MedicareWindow {
  state: State;
  /** The 65th. */
  birthday: string;
  opens: string;
  closes: string;
  /** The next day that counts. It is never past. */
  deadline: string;
  /** Who signs up by the deadline is covered from then on. */
  cover: string;
  /** When the tasks are due that belong to so many months before. */
  due: Readonly<Record<3 | 6, string>>;
  /** The first day on which Medicare can cover them. A tax credit for another plan ends with it. */
  first: string;
  /** Whoever signs up for Part A today is covered from then on, if it costs them nothing. */
  partA: string;
  /** The last day to choose a plan for medicines, or Medicare Advantage. */
  plansUntil: string;
  /** Until then nobody can refuse them a supplement. */
  supplementUntil: string;
}

const firstOf = (month: Date, months = 0) => dayOf(addMonths(startOfMonth(month), months));
const later = (one: string, other: string) => (one > other ? one : other);
const lastOf = (month: Date, months = 0) => dayOf(endOfMonth(addMonths(startOfMonth(month), months)));

const { monthsAround65, laterSignUp, monthsPartAReachesBack, monthsForPlans, monthsForSupplement } =
  law.medicare;

/** The next sign-up for all who have missed their own, or the one that runs. */
function nextSignUp(today: string) {
  const year = Number(today.slice(0, 4)) + (today.slice(5) > laterSignUp.to ? 1 : 0);
  return { opens: `${year}-${laterSignUp.from}`, closes: `${year}-${laterSignUp.to}` };
}

/** What follows from the day on which Part B starts. */
const supplementFrom = (cover: string) => lastOf(parseISO(cover), monthsForSupplement - 1);

/** Nothing without a birthday: nobody guesses dates that cost money. */
export function medicareWindow(born: string | undefined, today: string): MedicareWindow | undefined {
  const birth = readDate(born ?? '');
  const now = readDate(today);
  if (!birth || !now) return undefined;
  const birthday = addYears(birth, 65);
  // Whoever is born on a first counts for the month before.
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
