import type { Availability, ComparedEstimate } from '@/services/member/estimateRecords';
import { verdictOn } from './verdict';

const texts = {
  costsLess: '[name]: [difference] less',
  insteadOf: '[least] instead of [other]',
  costsLeast: '[name]: least, [least]',
  costTheSame: 'the same',
} as const;

const estimatesOf = (totals: readonly number[], last: Availability = 'AVAILABLE'): ComparedEstimate[] =>
  totals.map((visitEstimatedCostTotal, place) => ({
    estimate: 'ABC'.charAt(place),
    setNo: place,
    visitEstimatedCostTotal,
    costAvailability: { status: place === totals.length - 1 ? last : 'AVAILABLE' },
  }));

test.each([
  ['the difference of two', estimatesOf([3750, 3100]), 'B: $650.00 less', '$3,100.00 instead of $3,750.00'],
  ['the cheapest of three', estimatesOf([900, 0, 300]), 'B: least, $0.00', undefined],
  ['equal ones', estimatesOf([50, 50]), 'the same', undefined],
  [
    'a price with gaps, which would win unfairly',
    estimatesOf([50, 20], 'PARTIALLY_AVAILABLE'),
    undefined,
    undefined,
  ],
  ['a price that nobody has told', estimatesOf([50, Number.NaN]), undefined, undefined],
  ['one alone', estimatesOf([50]), undefined, undefined],
])('%s', (_name, estimates, title, text) => {
  const verdict = verdictOn(estimates, texts);
  expect(verdict?.title).toBe(title);
  expect(verdict && 'text' in verdict ? verdict.text : undefined).toBe(text);
});
