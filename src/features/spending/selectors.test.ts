/*
 * Checks how the back end's rows become amounts for a screen. Small builders make an answer and
 * run it through accumulatorRows, and the tests then ask which networks can be chosen and which
 * limits apply to a person or the family. The difference between an empty and a missing amount
 * runs through many cases. The last tests cover the list of people: whose amounts can be selected,
 * and which of them is the member.
 */
import type { AccumulatorRow as Row } from '@/services/member/accumulators';
import { memberIn, peopleIn } from './people';
import { accumulatorRows, amountsFor, type Network, networksIn, usageOf } from './selectors';

/**
 * By default nothing is spent, so all of the limit is left. An amount of '' also empties what is
 * left, which makes the row incomplete, whereas fields that aren't given stay undefined and don't.
 */
const row = (key: string, deductibleAmount: string, more?: Partial<Row>): Row => ({
  key: `deductible.${key}`,
  deductibleAmount,
  amountSpent: '0.00',
  deductibleRemaining: deductibleAmount,
  ...more,
});
/**
 * The null stands for an empty group, which accumulatorRows must skip.
 */
const rowsOf = (...data: Row[]) => accumulatorRows({ deductibles: [null, { key: 'deductible', data }] });

// Tiers come last even if their rows are first, and they never stand alone: without a row for
// inNetwork or outNetwork, the list is empty. An empty amountSpent rules a tier out, but an empty
// isOOPMet doesn't, since it isn't among the needed fields.
test.each<[string, Row[], Network[]]>([
  ['outside the network only', [row('individualDeductibleOON', '900.00')], ['outNetwork']],
  [
    'two networks and two tiers',
    [
      row('individualDeductibleTeir1', '500.00'),
      row('individualOOPTier2', '900.00'),
      row('individualOOPINN', '900.00'),
      row('familyDeductibleINN', '900.00'),
      row('familyOOPOON', '900.00'),
    ],
    ['inNetwork', 'outNetwork', 'tier1Network', 'tier2Network'],
  ],
  [
    'a tier of which something is not known',
    [row('individualOOPINN', '900.00'), row('individualOOPTier1', '900.00', { amountSpent: '' })],
    ['inNetwork'],
  ],
  [
    'a tier whose other fields are empty',
    [row('individualOOPINN', '900.00'), row('individualOOPTier1', '900.00', { isOOPMet: '' as never })],
    ['inNetwork', 'tier1Network'],
  ],
  ['tiers alone', [row('individualOOPTier1', '900.00')], []],
  ['coinsurance alone', [row('coinsuranceINN', '', { coinsuranceAmount: '20' })], []],
])('networks to choose from: %s', (_plan, rows, networks) =>
  expect(networksIn(rowsOf(...rows))).toEqual(networks),
);

const plan = rowsOf(
  row('individualOOPINN', '6000.00'),
  row('individualDeductibleINN', '1500.00'),
  row('individualDeductibleTeir1', '1000.00'),
  row('individualDeductibleTeir2', '2000.00'),
  row('individualDeductibleOON', '3000.00'),
  row('familyDeductibleINN', ''),
  row('familyOOPINN', '12000.00'),
  row('coinsuranceINN', '', { coinsuranceAmount: '20' }),
);

// Each amount is looked up on its own: with tier 1 preferred, the deductible is its 1000, while
// the other two fall back to inNetwork. Coinsurance ignores isFamily, so the family gets the same
// 20.
test.each<[boolean | undefined, Network[], (number | undefined)[]]>([
  [false, ['inNetwork'], [1500, 6000, 20]],
  [false, ['tier1Network', 'inNetwork'], [1000, 6000, 20]],
  [false, ['outNetwork'], [3000, undefined, undefined]],
  [true, ['inNetwork'], [undefined, 12000, 20]],
  [undefined, ['inNetwork'], [1500, 6000, 20]],
])('amounts by person and network (family %s, %j)', (isFamily, networks, expected) => {
  const { deductible, outOfPocket, coinsurance } = amountsFor(plan, { isFamily, networks });
  expect([deductible?.limit, outOfPocket?.limit, coinsurance?.coinsurance]).toEqual(expected);
});

// Only '' marks a row as incomplete, and so the limit as nonexistent. An undefined amount leaves
// it complete but without a limit, hence unknown.
test('a limit whose amount is missing is not taken for none', () => {
  const rows = rowsOf(row('individualDeductibleINN', undefined as never), row('individualOOPINN', ''));
  const { deductible, outOfPocket } = amountsFor(rows, { isFamily: false, networks: ['inNetwork'] });
  expect([usageOf(deductible), usageOf(outOfPocket)]).toEqual(['unknown', 'none']);
});

// A group without data becomes one row with an empty key. It has no network, so amountsFor finds
// it by that empty key.
test('limits that the plan only names are not taken for none', () => {
  const rows = accumulatorRows({ deductibles: [{ key: 'deductible.familyDeductible' }] });
  const { deductible, outOfPocket } = amountsFor(rows, { isFamily: true, networks: ['inNetwork'] });
  expect([usageOf(deductible), usageOf(outOfPocket)]).toEqual(['unknown', 'unknown']);
});

// With isFamily undefined, the family's rows are used only if no personal row has a limit.
test('a plan that tells nobody apart may only have limits for all together', () => {
  const rows = rowsOf(row('familyDeductibleINN', '3000.00'));
  const { deductible } = amountsFor(rows, { isFamily: undefined, networks: ['inNetwork'] });
  expect(deductible?.limit).toBe(3000);
});

const people = ['Ada', 'Ben'].map((firstName, index) => ({
  firstName,
  lastName: 'Sample',
  relationship: index ? 'SPOUSE' : 'SELF',
  personNo: `0${index + 1}`,
}));

// The sum for the family needs displayFamilyTab, a subscriber and more than one person.
test.each([
  [2, { displayFamilyTab: true, displayDEDIndv: true }, true, ['Family', 'Ada', 'Ben']],
  [2, { displayFamilyTab: true }, false, ['Ada', 'Ben']],
  [1, { displayFamilyTab: true }, true, ['Ada']],
  [2, { displayDEDIndv: true }, true, ['Ada', 'Ben']],
  [2, {}, true, []],
])('%i people, %j, subscriber %s: amounts are told apart for %j', (count, rules, isSubscriber, names) => {
  const list = { relationships: people.slice(0, count), rules };
  expect(peopleIn(list, { family: 'Family', isSubscriber }).map(({ value }) => value)).toEqual(names);
});

test.each([
  [true, ['Ada', 'Ben']],
  [false, ['Family', 'Ada', 'Ben']],
])(
  'a page can leave out the sums of two people who have limits of their own (%s)',
  (displayDEDIndv, names) => {
    // Two people are fewer than familyFrom, so their sum stays only if displayDEDIndv is false.
    const list = { relationships: people, rules: { displayFamilyTab: true, displayDEDIndv } };
    const viewer = { family: 'Family', isSubscriber: true, familyFrom: 3 };
    expect(peopleIn(list, viewer).map(({ value }) => value)).toEqual(names);
  },
);

// A matching first name wins, whatever its case. Otherwise it is SELF, then SPOUSE, then whoever
// is there.
test.each([
  [['CHILD', 'SELF'], undefined, '02'],
  [['CHILD', 'SPOUSE'], undefined, '02'],
  [['CHILD'], undefined, '01'],
  [['SELF', 'SPOUSE'], 'Spouse', '02'],
  [['SELF', 'SPOUSE'], 'Nobody', '01'],
  [[], 'Spouse', undefined],
])('of %j the member called %s is %s', (relationships, name, number) => {
  const list = relationships.map((relationship, index) => ({
    firstName: relationship,
    lastName: 'Sample',
    relationship,
    personNo: `0${index + 1}`,
  }));
  expect(memberIn({ relationships: list, rules: {} }, { self: { firstName: name } })?.personNumber).toBe(
    number,
  );
});
