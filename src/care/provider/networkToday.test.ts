/*
 * Checks what networkToday answers for a doctor and a plan that match, and for variants of them
 * that differ in a field or two.
 */
import { networkToday } from './networkToday';

/**
 * Has to lie in the future of the real clock, because networkToday passes no day of its own to
 * networkChange.
 */
const later = '2999-01-24';
const own = { networkList: [{ networkCode: 'KXH1' }], effectiveDate: '2020-01-01' };
const plan = { networkList: 'KXH1,DC' };

// The upcoming own doctor is 'inside' in spite of the later date, since networkToday skips the
// dates for the member's own doctors.
test.each([
  ['of the network', own, plan, { is: 'inside' }],
  ['of another network', { ...own, networkList: [{ networkCode: 'KXH2' }] }, plan, { is: 'unknown' }],
  ['who joins later', { ...own, effectiveDate: later }, plan, { is: 'joins', date: later }],
  ['who has left', { ...own, expirationDate: '2021-01-01' }, plan, { is: 'left' }],
  [
    'who becomes the member’s own later',
    { ...own, effectiveDate: later, isUpcomingPCP: true },
    plan,
    { is: 'inside' },
  ],
  ['of a plan to come', own, { ...plan, startsOn: later }, { is: 'starts', date: later }],
  ['whom the plan never pays', { ...own, notCovered: 'Teeth cleaning' }, plan, { is: 'notCovered' }],
  ['of a plan that has ended', own, { ...plan, hasEnded: true }, { is: 'planEnded' }],
])('a doctor %s', (_who, provider, of, expected) => expect(networkToday(provider, of)).toEqual(expected));
