import type { Availability } from '@/services/member/estimateRecords';
import { gapOf, totalOf } from './priced';

test.each<
  [number | string | null | undefined, Availability | undefined, string | undefined, string | undefined]
>([
  [1234.5, 'AVAILABLE', '$1,234.50', undefined],
  [0, 'AVAILABLE', '$0.00', undefined],
  [null, 'AVAILABLE', '$0.00', undefined],
  ['99.5', 'PARTIALLY_AVAILABLE', '$99.50', 'part'],
  [-1, 'PARTIALLY_AVAILABLE', undefined, 'all'],
  [250, 'NOT_AVAILABLE', undefined, 'all'],
  [undefined, 'AVAILABLE', undefined, 'all'],
  [null, undefined, undefined, 'all'],
])('a total of %p that is %s', (total, status, text, gap) => {
  const price = { visitEstimatedCostTotal: total as number, costAvailability: { status } };
  expect(totalOf(price)).toBe(text);
  expect(gapOf(price)).toBe(gap);
});
