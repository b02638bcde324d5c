import { hasYearlyCare } from '@/member/plan/medicareYears';
import type { MemberBenefit, PlanInfo } from '@/services/member/benefits';
import type { MemberFlags } from '@/services/member/configuration';
import { login } from '@/session/login';
import { medicareServiceIn } from './medicareServices';
import { hasCosts, priceOf, shareAfterDeductible } from './prices';
import { checkIt, mapBenefit } from './records';
import { getBenefitList, hideTeledoc } from './selectors';
import { benefits } from './state';

const named = (key: string, text = key, more?: Partial<MemberBenefit>): MemberBenefit => ({
  label: [{ key, text }],
  ...more,
});

interface Plan {
  segment?: string;
  planName?: string;
  groupNumber?: string;
}

const rootOf = (memberBenefit: MemberBenefit[], planInfo: PlanInfo = {}, selectedPlan: Plan = {}) => ({
  benefits: { ...benefits.initialState, benefits: { memberBenefit, planInfo } },
  login: {
    ...login.initialState,
    setInterstitialContextSuccess: { response: {}, context: { loggedInUserDetails: {}, selectedPlan } },
  },
});

const plain = [named('benefits.extracoverage'), named('benefits.lab', 'Lab tests')];

test.each<[string, PlanInfo, string[]]>([
  ['nothing else', {}, []],
  ['eyes of adults alone', { integratedAdultVisionIndicator: 'Yes' }, []],
  [
    'eyes of children and teeth of adults',
    { integratedPediatricVisionIndicator: 'Yes', integratedAdultDentalIndicator: 'Yes' },
    ['vision', 'dental'],
  ],
])('categories of a plan that includes %s', (_name, planInfo, added) => {
  const keys = getBenefitList(rootOf(plain, planInfo)).map(({ key }) => key);
  expect(keys).toEqual(['benefits.lab', ...added]);
});

const videoVisit = named('benefitstext.vvtelemedviateladoc');

test.each<[Plan, boolean]>([
  [{ segment: 'Individual Under 65', planName: 'myVaska Silver' }, true],
  [{ segment: 'Individual Under 65', planName: 'Silver', groupNumber: '99996' }, false],
  [{ segment: 'Large Group', planName: 'myVaska Gold' }, false],
  [{ segment: 'Large Group', groupNumber: '99997' }, true],
])('members of %j have video visits of their own: %s', (plan, isHidden) => {
  const overview = named('benefits.headers.os.value', 'Benefits and Coverage', {
    childBenefit: [videoVisit],
  });
  const root = rootOf([overview, named('benefits.lab', 'Lab', { childBenefit: [videoVisit] })], {}, plan);
  expect(hideTeledoc(root)).toBe(isHidden);
  const [first, second] = getBenefitList(root);
  expect(first?.label).toBe('Overview');
  expect([first?.childBenefit.length, second?.childBenefit.length]).toEqual([isHidden ? 0 : 1, 1]);
});

const at = (place: string, ...amounts: string[]) =>
  named(place, place, {
    value: amounts.map((value, index) => ({
      valueKeyText: [{ key: '', text: ['In network', 'Out of network'][index] ?? '' }],
      valueAmounts: [{ value, valueType: '' }],
    })),
  });

test.each<[string, MemberBenefit, string | undefined]>([
  ['its own', at('Visit', '$35', '40%'), 'In network: $35'],
  [
    'the same everywhere',
    named('Test', 'Test', { childBenefit: [at('Office', '$0'), at('Lab', '$0')] }),
    'In network: $0',
  ],
  [
    'different by place',
    named('Scan', 'Scan', { childBenefit: [at('Office', '$60'), at('Lab', '20%')] }),
    'Office: $60',
  ],
  ['none', named('Advice', 'Advice', { webMessage: [{ text: 'Call us.' }] }), undefined],
])('the price beside a benefit: %s', (_name, benefit, expected) => {
  const price = priceOf(mapBenefit(benefit));
  expect(price && `${price.where}: ${price.amount}`).toBe(expected);
});

test.each([
  ['$0', false],
  ['Not covered', false],
  ['$15 copay', true],
  ['20% after deductible', true],
])('care for "%s" leaves something to pay: %s', (price, expected) => {
  expect(hasCosts(mapBenefit(at('Visit', price, '40%')))).toBe(expected);
});

const afterDeductible = '20% after deductible';

test.each<[string, MemberBenefit, ReturnType<typeof shareAfterDeductible>]>([
  ['where most members go', at('Scan', afterDeductible, '50%'), { where: 'In network', share: '20%' }],
  ['only outside the network', at('Visit', '$45 copay', '50% after deductible'), undefined],
  [
    'with another share in each place',
    named('Scan', 'Scan', {
      childBenefit: [at('Office', afterDeductible), at('Lab', '30% después del deducible')],
    }),
    { where: 'In network' },
  ],
  [
    'in some places',
    named('Scan', 'Scan', { childBenefit: [at('Office', '$15 copay'), at('Lab', afterDeductible)] }),
    { where: 'Lab', share: '20%' },
  ],
])('the deductible comes first %s', (_where, benefit, expected) =>
  expect(shareAfterDeductible(mapBenefit(benefit))).toEqual(expected),
);

test('a benefit says something when anything in it does, however deep', () => {
  const empty = named('Empty', 'Empty', { childBenefit: [named('Also empty')] });
  const deep = named('Deep', 'Deep', {
    childBenefit: [named('Level', 'Level', { childBenefit: [at('Lab', '$5')] })],
  });
  expect([empty, deep].map(mapBenefit).map(checkIt)).toEqual([false, true]);
});

test.each<[string, MemberFlags, boolean]>([
  ['benefits.vision', { medicare: true }, true],
  ['benefits.vision', { medicare: true, isEgwp: true }, false],
  ['benefits.vision', { medicare: true, isMedRx: true }, false],
  ['benefits.vision', {}, false],
  ['benefits.dental', { medicare: true }, false],
  ['benefits.dental', { medicare: true, isIHD: true }, true],
  ['vision', { medicare: true }, false],
])('%s has a paper for members with %j: %s', (category, flags, hasPaper) =>
  expect(medicareServiceIn(category, flags) !== undefined).toBe(hasPaper),
);

test.each<[boolean, MemberFlags, string, boolean]>([
  [true, {}, '2026-01-01', true],
  [true, {}, '01/01/2026', true],
  [true, {}, '2025-01-01', false],
  [true, { isFuture: true }, '2025-01-01', true],
  [true, { isMedSupp: true }, '2026-01-01', false],
  [false, { isFuture: true }, '2026-01-01', false],
])(
  'Medicare %s, %j, since %s: a new paper about eyes each year: %s',
  (isMedicareMember, flags, date, isYearly) =>
    expect(hasYearlyCare({ isMedicareMember, flags, planEffectiveDate: date })).toBe(isYearly),
);
