import { partnerOf } from './partners';
import { canRedeem } from './total';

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
  ['https://a.test/VASKA365/offers', 'Vaska365'],
  ['https://onlife.test/meq', 'Onlife'],
  ['https://onlife.test/vaska365', 'Vaska365'],
  ['https://elsewhere.test', undefined],
])('%p belongs to %p, also where a partner has no text', (link, partner) => {
  expect(partnerOf(link, { vaska365: '', onlife: '' })).toBe(partner);
});
