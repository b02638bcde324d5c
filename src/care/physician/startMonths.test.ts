import { normalizePcpDate, normalizePcpMonthArray, startMonths } from './startMonths';

const plan = { planEffectiveDate: '2025-01-01', planExpirationDate: '2099-12-31' };

test.each([
  ['early in a month', '2026-12-03', plan, ['12/01/2026', '01/01/2027', '02/01/2027']],
  ['on the last day for this month', '2026-12-07', plan, ['12/01/2026', '01/01/2027', '02/01/2027']],
  ['a day after it', '2026-12-08', plan, ['01/01/2027', '02/01/2027', '03/01/2027']],
  ['later in a month', '2026-12-23', plan, ['01/01/2027', '02/01/2027', '03/01/2027']],
  [
    'in the plan’s first month',
    '2026-12-23',
    { ...plan, planEffectiveDate: '12/15/2026' },
    ['12/01/2026', '01/01/2027', '02/01/2027'],
  ],
  [
    'before the plan starts, without a known end',
    '2026-12-23',
    { planEffectiveDate: '2027-03-15T00:00:00Z' },
    ['03/01/2027'],
  ],
  [
    'shortly before the plan ends',
    '2026-11-20',
    { ...plan, planExpirationDate: '12/31/2026' },
    ['12/01/2026'],
  ],
  ['without a contract', '2026-12-03', undefined, ['12/01/2026', '01/01/2027', '02/01/2027']],
])('%s a new physician can count from these days', (_when, today, contract, months) => {
  const offered = startMonths(contract, new Date(`${today}T12:00`));
  expect(offered.map(({ value }) => value)).toEqual(months);
});

test.each([
  ['2027-01-23', '02/01/2027'],
  ['2027-02-01', '02/01/2027'],
])('nobody counts before they join the network on %s', (joins, first) => {
  expect(startMonths(plan, new Date('2026-12-23T12:00'), joins)[0]).toEqual({ value: first });
});

test('a date in another form counts as the fallback', () => {
  const fallback = new Date('2026-05-05T12:00');
  expect(normalizePcpDate('3/1/2026', fallback)).toBe(fallback);
  expect(normalizePcpDate('03/15/2025', fallback).getDate()).toBe(15);
});

test('only days in the form of the back end can be chosen, in their order', () => {
  const entries = [
    { date: '04/01/2025' },
    { value: '3/1/2025' },
    { value: '13/01/2025' },
    {},
    { value: '03/01/2025' },
  ];
  expect(normalizePcpMonthArray(entries)).toEqual([{ value: '04/01/2025' }, { value: '03/01/2025' }]);
});
