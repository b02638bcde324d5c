import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfYear } from 'date-fns/endOfYear';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { setMonth } from 'date-fns/setMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfYear } from 'date-fns/startOfYear';
import { subMonths } from 'date-fns/subMonths';
import { readDate } from '@/format/readDate';
import type { SpendingPoint } from '@/services/member/accumulators';
import type { Language } from '@/services/member/session';

export type Period = 'month' | 'quarter' | 'year';

/** The first and last day of each period, including days in the future. */
const SPANS: Readonly<Record<Period, (today: Date) => readonly [from: Date, to: Date]>> = {
  month: today => [startOfMonth(today), endOfMonth(today)],
  quarter: today => [startOfMonth(subMonths(today, 2)), endOfMonth(today)],
  year: today => [startOfYear(today), endOfYear(today)],
};

const LABELLED_MONTHS = [0, 3, 7, 11];

/** The position of a day in its period, from 0 to 1. */
function placeOf(date: Date, period: Period, today: Date) {
  const [from, to] = SPANS[period](today);
  return differenceInCalendarDays(date, from) / differenceInCalendarDays(to, from);
}

/** The labels below the graph: days of this month, or names of months. */
export function axisLabels(period: Period, today: Date, language: Language = 'en') {
  const nameOf = (date: Date) => date.toLocaleDateString(`${language}-US`, { month: 'short' });
  if (period === 'month') {
    const days = getDaysInMonth(today);
    return [days / 4, days / 3, days / 2, days].map(Math.round).map(day => ({
      at: (day - 1) / (days - 1),
      text: `${nameOf(today)}\u00A0${day}`,
    }));
  }
  const months =
    period === 'quarter'
      ? [2, 1, 0].map(back => subMonths(startOfMonth(today), back))
      : LABELLED_MONTHS.map(month => setMonth(startOfYear(today), month));
  return months.map(month => ({ at: placeOf(month, period, today), text: nameOf(month) }));
}

/**
 * Moves labels that would touch another one to the next line. `room` is the width of a label as a share of the axis.
 */
export function inLines<Label extends { at: number }>(labels: readonly Label[], room: number) {
  const ends: number[] = [];
  return labels.map(label => {
    const free = ends.findIndex(end => label.at - end >= room);
    const line = free < 0 ? ends.length : free;
    ends[line] = label.at;
    return { ...label, line };
  });
}

/** The points that have all their values. */
export const wholePoints = (points: readonly SpendingPoint[] = []) =>
  points.filter(
    ({ date, claimAmt, accumulatedClaimAmt }) =>
      date && claimAmt !== undefined && accumulatedClaimAmt !== undefined,
  );

/** The total for each day of the period until today. Empty if nothing was spent. */
export function courseOf(points: readonly SpendingPoint[], period: Period, today: Date) {
  const within = points.flatMap(({ date, claimAmt, accumulatedClaimAmt }) => {
    const day = date ? readDate(date) : undefined;
    const at = day && placeOf(day, period, today);
    return at !== undefined && at >= 0 && at <= 1 ? { at, value: accumulatedClaimAmt, added: claimAmt } : [];
  });
  const last = within.at(-1);
  if (!last) return [];
  const steps = within.flatMap(({ at, value, added }) => [
    { at, value: value - added },
    { at, value },
  ]);
  const [{ value: before } = { value: 0 }] = steps;
  return [{ at: 0, value: before }, ...steps, { at: placeOf(today, period, today), value: last.value }];
}
