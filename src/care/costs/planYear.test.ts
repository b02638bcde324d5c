import { deductibleEnd, isLowered, reachesMaximum } from './planYear';

test.each([
  ['2025-01-01', new Date(2026, 11, 23), new Date(2026, 11, 31)],
  ['2025-01-01', new Date(2026, 0, 1), new Date(2026, 11, 31)],
  ['2024-07-01', new Date(2026, 5, 30), new Date(2026, 5, 30)],
])('a plan that began on %s, seen on %s, has a deductible until %s', (began, today, end) => {
  expect(deductibleEnd(began, today)).toEqual(end);
});

const bar = (max: number, firstBar: number, secondBar: number) => ({ max, firstBar, secondBar });

test.each([
  ['a deductible that is partly paid', bar(1500, 1125, 375), bar(6000, 1455, 4545), true],
  ['a limit that was reached before', bar(0, 0, 0), bar(3400, 3400, 0), true],
  ['a copay', bar(1500, 1125, 0), bar(6000, 1455, 45), false],
  ['the first bill of a year', bar(1500, 0, 1500), bar(6000, 0, 6000), false],
])('whether the price is lower because of this year: %s', (_of, deductible, limit, expected) => {
  const costs = { inNetworkMemberDeductible: deductible, inNetworkMemberOutOfPocket: limit };
  expect(isLowered(costs, 'inNetwork')).toBe(expected);
});

test.each([
  [4545, true],
  [4500, false],
])(
  'care for $%s reaches the most that somebody pays in a year who has paid $1455 of $6000: %s',
  (price, expected) => {
    expect(reachesMaximum({ inNetworkMemberOutOfPocket: bar(6000, 1455, 0) }, 'inNetwork', price)).toBe(
      expected,
    );
  },
);
