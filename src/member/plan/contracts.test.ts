import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { formatISO } from 'date-fns/formatISO';
import type { Contract, Delegation } from '@/services/member/session';
import { login } from '@/session/login';
import { dashboard } from '../dashboard';
import {
  getCaregiverStatus,
  getCurrentSelectedContract,
  getNavigationRoute,
  hasPlanInstead,
} from './contracts';
import { mayOnlyLook } from './memberInfo';
import { isServedDigitally, phaseOf, sortHealthContracts, sortPreEffectivePlacement } from './planRules';

const inDays = (days: number) => formatISO(addDays(new Date(), days), { representation: 'date' });

type Plan = Partial<Contract>;
interface Lists {
  mobile?: Plan[];
  web?: Plan[];
  people?: Partial<Delegation>[];
  role?: string;
}

const stateOf = ({ mobile = [], web = [], people = [], role = 'MEM' }: Lists, chosen: object = {}) => ({
  login: {
    ...login.initialState,
    ...chosen,
    userInterstitialSuccess: {
      user: { role: [role] },
      mobileContracts: mobile,
      webContracts: web,
      delegations: people,
    },
  },
});

const under65: Plan = { app: 'digital', segment: 'Individual Under 65', planInclude: 'Health' };
const older: Plan = { app: 'legacy', segment: 'Individual Over 65', planInclude: 'Health' };
const person = { partyId: 'P2' };
const invitation = { partyId: 'P3', pendingInvitation: true };

test.each<[string, string, Lists]>([
  ['a web plan only', 'web', { web: [{}] }],
  ['a plan under 65', 'digital', { mobile: [under65] }],
  ['a plan over 65, in any case of letters', 'digital', { mobile: [{ app: 'digital', segment: 'OVER 65' }] }],
  ['the same on the older platform', 'legacy', { mobile: [older] }],
  ['a digital group', 'digital', { mobile: [{ app: 'digital', grpBusClsCd: '01' }] }],
  ['its class under the other name', 'digital', { mobile: [{ app: 'digital', grpBusClsCode: '01' }] }],
  ['dental alone', 'digital', { mobile: [{ app: 'digital', planInclude: 'Dental' }] }],
  ['dental with vision', 'legacy', { mobile: [{ app: 'digital', planInclude: 'Dental, Vision' }] }],
  ['the second brand', 'pellar', { mobile: [{ app: 'pellar' }] }],
  ['one person to help', 'digital', { people: [person] }],
  ['a web plan and an invitation', 'legacy', { web: [{}], people: [invitation] }],
  ['a caregiver by role', 'digital', { people: [person, invitation], role: 'DEL' }],
  ['nothing at all', 'interstitial', {}],
  ['several plans', 'interstitial', { mobile: [under65, older] }],
  ['a plan and a person', 'legacy', { mobile: [under65], people: [person] }],
  [
    'a plan on its last day',
    'legacy',
    { mobile: [{ ...under65, expirationDate: inDays(0) }], people: [person] },
  ],
  [
    'a plan that has ended',
    'interstitial',
    { mobile: [{ ...under65, expirationDate: inDays(-1) }], people: [person] },
  ],
  ['several people', 'interstitial', { mobile: [under65], people: [person, person] }],
])('%s leads to "%s"', (_who, route, lists) => {
  expect(getNavigationRoute(stateOf(lists))).toBe(route);
});

test.each([
  ['a member', false, [], null],
  ['a caregiver who may make changes', false, [person], { delegateAccess: 'edit' }],
  ['a caregiver who may look', true, [person], { delegateAccess: 'view' }],
  ['a caregiver of whom the plan hasn’t told', true, [person], null],
])('%s may only look: %s', (_who, expected, people, getDelegateConfigSuccess) => {
  const home = { dashboard: { ...dashboard.initialState, getDelegateConfigSuccess } };
  expect(mayOnlyLook({ ...stateOf({ people }), ...home })).toBe(expected);
});

test.each<[Plan, boolean]>([
  [{ ...older, segment: 'Medicare Over 65' }, true],
  [under65, true],
  [{ ...under65, app: 'pellar' }, false],
  [{ ...under65, segment: 'Individual Over 65' }, false],
  [{ app: 'digital', segment: 'Mid Group' }, true],
  [{ app: 'digital', segment: 'Individual', planInclude: 'DENTAL' }, true],
  [{ app: 'legacy', segment: 'Large Group', grpBusClsCd: '01' }, false],
])('%j is served digitally: %p', (plan, isDigital) => {
  expect(isServedDigitally(plan)).toBe(isDigital);
});

test.each<[string, Lists, object, string | undefined]>([
  ['the only plan', { mobile: [{ partyId: 'P1' }], people: [person] }, {}, 'P1'],
  ['the only person', { people: [person] }, {}, 'P2'],
  ['no invitation', { people: [invitation] }, {}, undefined],
  ['none of several', { people: [person, invitation], role: 'DEL' }, {}, undefined],
  ['the chosen person', { mobile: [{ partyId: 'P1' }], people: [person] }, { selectedDelegation: 0 }, 'P2'],
])('%s counts as chosen', (_what, lists, chosen, partyId) => {
  const state = stateOf(lists, chosen);
  expect(getCurrentSelectedContract(state)?.partyId).toBe(partyId);
  expect(getCaregiverStatus(state)).toBe(partyId === person.partyId);
});

const lastYears = { ...under65, expirationDate: inDays(-1) };
test.each<[string, boolean, Lists, object]>([
  ['this year’s plan', true, { mobile: [lastYears, under65] }, {}],
  ['no plan', false, { mobile: [lastYears] }, {}],
  [
    'a plan that is yet to begin',
    false,
    { mobile: [lastYears, { ...under65, effectiveDate: inDays(1) }] },
    {},
  ],
  ['a plan for other care', false, { mobile: [lastYears, { ...under65, planInclude: 'Dental' }] }, {}],
  [
    'the helper’s own plan',
    false,
    { mobile: [under65], people: [{ ...person, ...lastYears }] },
    { selectedDelegation: 0 },
  ],
])('%s pays in place of last year’s: %s', (_plan, expected, lists, chosen) => {
  expect(hasPlanInstead(stateOf(lists, { selectedContract: 0, ...chosen }))).toBe(expected);
});

test('health plans come first, then the one that runs and the one that follows it', () => {
  const dental = { planInclude: 'Dental', effectiveDate: inDays(-9), expirationDate: inDays(-2) };
  const next = { planInclude: 'Health', effectiveDate: inDays(9) };
  const now = { planInclude: 'Health', effectiveDate: inDays(0), expirationDate: inDays(0) };
  const plans = [dental, next, now].sort(sortHealthContracts);
  expect(plans).toEqual([next, now, dental]);
  expect(sortPreEffectivePlacement(plans)).toEqual([now, next, dental]);
  expect(sortPreEffectivePlacement([next, dental])).toEqual([next, dental]);
});

test.each([
  ['yyyy-MM-dd'],
  ['MM/dd/yyyy'],
  ["yyyy-MM-dd'T'05:00:00.000'Z'"],
  ["yyyy-MM-dd'T'23:59:59-05:00"],
])('whether a plan runs is read from days written as %s', pattern => {
  const on = (days: number) => format(addDays(new Date(), days), pattern);
  const phase = (first: number, last: number) =>
    phaseOf({ effectiveDate: on(first), expirationDate: on(last) });
  expect([phase(1, 9), phase(0, 0), phase(-9, -1)]).toEqual(['coming', 'running', 'ended']);
});
