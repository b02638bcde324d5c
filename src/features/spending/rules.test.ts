/*
 * Checks the calculations behind the spending pages with tables of cases: which layout opens, how
 * much of a limit is used or left, how long the plan year lasts, and where the chart's labels and
 * points stand. Wherever the result depends on today, the day is passed in, so the tests give the
 * same result on any date.
 */
import type { SpendingPoint } from '@/services/member/accumulators';
import { axisLabels, courseOf, inLines, type Period } from './breakdowns/breakdown/course';
import { spendingLayout } from './layoutRules';
import { paidShare } from './older/paidShare';
import { planYearOf } from './planYearOf';
import { type AccumulatorRow, toGo, usageOf } from './selectors';

// The key counts only in its exact spelling: planBreakdown takes U65 to digital, while
// planbreakdown leaves the route digital at frognew.
test.each([
  ['digital', 'deductibles', 'frognew'],
  ['U65', undefined, 'frognew'],
  ['digital', 'accumwiseDeductibles', 'digital'],
  ['digital', 'planbreakdown', 'frognew'],
  ['U65', 'planBreakdown', 'digital'],
  ['legacy', 'planBreakdown', 'legacy'],
] as const)('on the route %s the key %s opens "%s"', (route, originalKey, layout) => {
  expect(spendingLayout(route, { originalKey })).toBe(layout);
});

// A missing amount is worked out from the others: 900 less 300 left is 600 spent. What is left
// stops at 0, so 950 spent of 900 leaves 0, and isMet overrules the 1 that is still left.
test.each<[string, Partial<AccumulatorRow> | undefined, ReturnType<typeof usageOf>]>([
  ['no such row', undefined, 'unknown'],
  ['a limit of 0', { limit: 0, spent: 50, left: 0 }, 'none'],
  ['blank amounts', { isComplete: false }, 'none'],
  ['an amount that is missing', { spent: 600 }, 'unknown'],
  ['nothing known of what was spent', { limit: 900 }, 'unknown'],
  ['only what is left', { limit: 900, left: 300 }, { limit: 900, spent: 600, left: 300 }],
  ['only what was spent', { limit: 900, spent: 600 }, { limit: 900, spent: 600, left: 300 }],
  ['more spent than the limit', { limit: 900, spent: 950 }, { limit: 900, spent: 950, left: 0 }],
  ['said to be met', { limit: 900, spent: 899, left: 1, isMet: true }, { limit: 900, spent: 899, left: 0 }],
])('a limit with %s', (_name, row, usage) => expect(usageOf(row)).toEqual(usage));

// The family's limit must be strictly nearer to count: 250 is less than 900, but not less than the
// person's own 0.
test.each<[string, Partial<AccumulatorRow>, ReturnType<typeof toGo>]>([
  ['their own limit', { limit: 900, left: 300, familyLeft: 400 }, { amount: 300, isOfFamily: false }],
  [
    'the family’s, which is nearer',
    { limit: 900, left: 900, familyLeft: 250 },
    { amount: 250, isOfFamily: true },
  ],
  [
    'the family’s, which is reached',
    { limit: 900, left: 900, familyLeft: 0 },
    { amount: 0, isOfFamily: true },
  ],
  ['their own, which is reached', { limit: 900, left: 0, familyLeft: 250 }, { amount: 0, isOfFamily: false }],
])('a person pays until %s', (_name, row, way) => expect(toGo(row)).toEqual(way));

// The whole part has at least two digits, and a share above 100% isn't cut off.
test.each([
  [55, '05.50%'],
  [0, '00.00%'],
  [1500, '150.00%'],
])('%s of 1000 are %s', (spent, share) => expect(paidShare({ spent, limit: 1000, left: 0 })).toBe(share));

/**
 * Date counts months from 0, so this lets the tables use calendar months.
 */
const day = (year: number, month: number, date: number) => new Date(year, month - 1, date);

test.each([
  ['the period', { effectiveDate: '2026-04-01', expirationDate: '2027-03-31' }, '4/1/2026 3/31/2027'],
  [
    'an end before its beginning',
    { effectiveDate: '2026-04-01', expirationDate: '2025-12-31' },
    '4/1/2026 12/31/2026',
  ],
  ['no period, but the first day', undefined, '1/1/2025 12/31/2026'],
])('the plan year when %s is known', (_name, period, expected) => {
  // In the last case, the later of 1/1/2025 and this day sets the year of the end, 2026.
  const year = planYearOf({ period, benefitEffectiveDate: '2025-01-01' }, day(2026, 5, 31));
  const shown = [year?.from, year?.to].map(date => date?.toLocaleDateString('en-US')).join(' ');
  expect(shown).toBe(expected);
});

test.each<[Period, Date, string]>([
  ['month', day(2026, 6, 2), 'Jun 8, Jun 10, Jun 15, Jun 30'],
  ['month', day(2026, 2, 2), 'Feb 7, Feb 9, Feb 14, Feb 28'],
  ['quarter', day(2026, 5, 31), 'Mar, Apr, May'],
  ['year', day(2026, 5, 31), 'Jan, Apr, Aug, Dec'],
])('under the %s of %s stand %s', (period, today, labels) => {
  const texts = axisLabels(period, today).map(({ text }) => text.replace('\u00A0', ' '));
  expect(texts.join(', ')).toBe(labels);
});

test('labels that would touch stand on lines of their own, and none is left out', () => {
  const lines = inLines(axisLabels('month', day(2026, 6, 2)), 0.16).map(({ line }) => line);
  expect(lines).toEqual([0, 1, 0, 0]);
});

const points = [
  ['01/05/2026', 100, 100],
  ['2026-04-15', 40, 140],
  ['05/16/2026', 10, 150],
].map(([date, claimAmt, accumulatedClaimAmt]) => ({ date, claimAmt, accumulatedClaimAmt }) as SpendingPoint);

test.each<[Period, number, number, number]>([
  ['month', 140, 150, 1],
  ['quarter', 100, 150, 2],
  ['year', 0, 150, 3],
])('the course of a %s begins with what was spent before: %s', (period, before, now, payments) => {
  // The course starts with the total before the period's first payment: for the quarter, 140 less
  // 40 is 100. Each payment adds two points to the first and the last, so two payments make 6.
  const course = courseOf(points, period, day(2026, 5, 31));
  expect([course[0]?.value, course.at(-1)?.value]).toEqual([before, now]);
  expect(course).toHaveLength(2 + 2 * payments);
  expect(course.every(({ at }) => at >= 0 && at <= 1)).toBe(true);
});
