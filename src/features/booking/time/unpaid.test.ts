/*
 * Checks from tables of days when unpaidOn gives a reason and when isOwnLaterThan is true, mostly
 * right at the edges of the plan's and the doctor's dates.
 */
import { bookedProvider, isOwnLaterThan } from '../provider';
import { unpaidOn } from './useUnpaid';

/**
 * Begins a month before the doctor joins, so that a day in March passes the check of the plan and
 * reaches that of the network.
 */
const plan = { effectiveDate: '2026-03-01' };
const joins = { effectiveDate: '2026-04-01' };
/**
 * Has a time of midnight, yet the whole of April 30 still has to count as inside the network.
 */
const leaves = { expirationDate: '2026-04-30T00:00:00' };

test.each([
  ['before the plan', {}, ['2026-02-28'], ['planNotBegun', '2026-02-28']],
  ['on its first day', {}, ['2026-03-01'], undefined],
  ['before the doctor joins its network', joins, ['2026-03-31'], ['notInNetwork', '2026-03-31']],
  ['once they have joined', joins, ['2026-04-01'], undefined],
  [
    'with somebody who becomes the member’s doctor later',
    { ...joins, isUpcomingPCP: true },
    ['2026-03-31'],
    undefined,
  ],
  ['on the doctor’s last day in the network', leaves, ['2026-04-30'], undefined],
  ['perhaps after it', leaves, ['2026-04-30', '2026-05-01'], ['notInNetwork', '2026-05-01']],
] as const)('the plan pays for a visit %s, or says why not', (_when, provider, days, expected) => {
  // Several days may go in, but only the first unpaid one comes out.
  const unpaid = unpaidOn(days, bookedProvider(provider), plan);
  expect(unpaid && [unpaid.why, unpaid.day]).toEqual(expected);
});

test.each([
  ['the day before the change', { ...joins, isUpcomingPCP: true }, '2026-03-31', true],
  ['the day of the change', { ...joins, isUpcomingPCP: true }, '2026-04-01', false],
  ['a doctor who only joins the network', joins, '2026-03-31', false],
])('a doctor chosen for later isn’t the member’s own yet: %s', (_when, provider, day, expected) => {
  expect(isOwnLaterThan(bookedProvider(provider), day)).toBe(expected);
});
