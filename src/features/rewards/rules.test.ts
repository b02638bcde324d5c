import { partnerOf } from './partners';
import { amountSince, canRedeem, isBookedSince, totalIn } from './total';

test.each([
  ['$4.99', 'available', false],
  ['$5.00', 'available', true],
  ['5.00', 'available', true],
  ['$1,234.50', 'available', true],
  ['', 'available', false],
  [undefined, 'available', false],
  ['$25.00', 'in-progress', false],
  ['$25.00', undefined, false],
] as const)(
  '%p with a redemption that is %p may go to the card: %p',
  (availableToRedeem, redemptionStatus, may) => {
    expect(canRedeem({ availableToRedeem, redemptionStatus })).toBe(may);
  },
);

test.each([
  ['without a word on the redemption', { redemptionStatus: undefined }, false, undefined],
  ['on its way', { redemptionStatus: 'in-progress' }, true, 25],
  [
    'on its way, of an amount not told',
    { redemptionStatus: 'in-progress', availableToRedeem: '$0.00' },
    true,
    undefined,
  ],
  [
    'on its way, and counted',
    { redemptionStatus: 'in-progress', availableToRedeem: '$0.00', redeemedAmount: '$65.00' },
    true,
    25,
  ],
  ['on the card', { availableToRedeem: '$0.00', redeemedAmount: '$65.00' }, true, 25],
] as const)('$25.00 that are %s', (_how, change, isBooked, amount) => {
  const before = {
    availableToRedeem: '$25.00',
    redeemedAmount: '$40.00',
    redemptionStatus: 'available',
  } as const;
  const now = { ...before, ...change };
  expect([isBookedSince(before, now), amountSince(before, now)]).toEqual([isBooked, amount]);
});

test.each([
  ['completed', 'newrewards', true],
  [undefined, 'newrewards', true],
  ['in-progress', 'newrewards', false],
  ['completed', 'redesign', false],
] as const)('a redemption that is %p leaves room for the next in %s: %p', (redemptionStatus, layout, may) => {
  const rewardsTotal = { availableToRedeem: '$25.00', redemptionStatus };
  expect(canRedeem(totalIn({ rewardsTotal }, layout))).toBe(may);
});

test.each([
  ['https://a.test/VASKA365/offers', 'Vaska365', 'Vaska365'],
  ['https://onlife.test/offers', 'Onlife', 'Onlife'],
  ['https://onlife.test/vaska365', 'Vaska365', 'Onlife'],
  ['https://elsewhere.test/meq', undefined, 'Onlife'],
  ['https://elsewhere.test', undefined, undefined],
])('%p belongs to %p, and in older plans to %p, also where a partner has no text', (link, now, older) => {
  expect(partnerOf(link, { vaska365: '', onlife: '' })).toBe(now);
  expect(partnerOf(link, { vaska365: '', onlife: '' }, true)).toBe(older);
});
