import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { endOfMonth } from 'date-fns/endOfMonth';
import { max } from 'date-fns/max';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subDays } from 'date-fns/subDays';
import { dayOf } from '@/components/calendar/days';
import { readDate } from '@/format/readDate';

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
}

const firstOf = (month: Date, months = 0) => dayOf(addMonths(startOfMonth(month), months));
const lastOf = (month: Date, months = 0) => dayOf(endOfMonth(addMonths(startOfMonth(month), months)));

/** Sign-up for all who have missed their own runs from January to March. */
function nextSignUp(now: Date) {
  const year = now.getFullYear() + (now.getMonth() < 3 ? 0 : 1);
  return { opens: new Date(year, 0, 1), closes: dayOf(new Date(year, 2, 31)) };
}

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
    opens: firstOf(month, -3),
    closes: lastOf(month, 3),
    due: { 3: firstOf(month, -3), 6: firstOf(month, -6) },
  };
  const inTime = lastOf(month, -1);
  if (today <= inTime)
    return { ...own, state: today < own.opens ? 'ahead' : 'open', deadline: inTime, cover: firstOf(month) };
  if (today <= own.closes) return { ...own, state: 'late', deadline: lastOf(now), cover: firstOf(now, 1) };
  const { opens, closes } = nextSignUp(now);
  const start = max([opens, now]);
  return {
    ...own,
    state: dayOf(opens) > today ? 'missed' : 'again',
    opens: dayOf(opens),
    closes,
    deadline: lastOf(start),
    cover: firstOf(start, 1),
  };
}
