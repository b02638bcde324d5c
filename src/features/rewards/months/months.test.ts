/*
 * Checks the month helpers around the turn of the year and at the end of a long month.
 */
import { lastMonth, monthsOf, yearsUntil } from './months';

test.each([
  ['2026-01-31', { year: '2025', month: '12' }, ['2025'], 12],
  ['2026-02-01', { year: '2026', month: '01' }, ['2026', '2025'], 1],
  ['2026-03-31', { year: '2026', month: '02' }, ['2026', '2025'], 2],
] as const)('on %s the list begins with the month before', (day, last, years, count) => {
  // Noon without a zone is local time, so the date holds everywhere.
  const today = new Date(`${day}T12:00:00`);
  expect(lastMonth(today)).toEqual(last);
  expect(yearsUntil(today)).toEqual(years);
  expect(monthsOf(last.year, last)).toHaveLength(count);
  expect(monthsOf('2024', last)).toHaveLength(12);
});
