/*
 * Checks the rules of the feature mostly as tables of input and expected result, without rendering
 * a screen. The rules cover which generation of screens a plan gets, what a list asks for, and how
 * statuses, bills and appeals are presented. Only the last test sends a request through a store.
 */
import { storeForTest } from '@/app/storeForTest';
import { dashboard } from '@/member/dashboard';
import type { MemberFlags } from '@/services/member/configuration';
import type { Contract } from '@/services/member/session';
import { login } from '@/session/login';
import { addressOf } from './current/forms/addressOf';
import { atPage, everything, filtered } from './current/list/question';
import { billToExpect, outcomeOf } from './details/rules';
import { getAppealsLayout, getClaimsLayout } from './layoutRules';
import { claims } from './state';
import { checkStatusType, statusCapitalize } from './status';

const under65: Partial<Contract> = { segment: 'Individual Under 65' };
const medicare: Partial<Contract> = { segment: 'Medicare Over 65' };

// The last two columns are the generation of claims and that of appeals, which can differ: a
// digital Medicare plan has "frognew" claims but "frog" appeals.
test.each<[string, Partial<Contract> | undefined, boolean, MemberFlags, string, string]>([
  ['a digital plan', under65, true, {}, 'frognew', 'frognew'],
  ['a digital Medicare plan', medicare, true, {}, 'frognew', 'frog'],
  ['a Medicare plan of the older platform', medicare, false, {}, 'frognew', 'frog'],
  ['retirees of an employer', under65, false, { isEgwp: true }, 'frognew', 'frog'],
  ['any other plan of the older platform', under65, false, {}, 'legacy', 'frog'],
  ['no plan', undefined, true, {}, 'legacy', 'frog'],
])('%s: the generation of claims and of appeals', (_plan, contract, isDigitalPlatform, flags, ...layouts) => {
  // No plan means an empty list of contracts, not a list with an undefined one in it.
  const userInterstitialSuccess = { mobileContracts: contract ? [contract] : [] };
  const root = {
    login: { ...login.initialState, isDigitalPlatform, userInterstitialSuccess },
    dashboard: { ...dashboard.initialState, config: { flags } },
  };
  expect([getClaimsLayout(root), getAppealsLayout(root)]).toEqual(layouts);
});

const newestFirst = { sortType: 'service', sortOrder: 'desc' } as const;
/**
 * The open end of the dates stays in the question as an empty text, and the start is rewritten
 * from 2026-02-01 to 02/01/2026.
 */
const choices = {
  chosen: { planType: ['Medical', 'Dental'], appeals: ['Claims Appealed'] },
  sort: 'type',
  dates: { from: '2026-02-01', to: '' },
};
/**
 * No member is chosen, yet the section is offered, so the question is expected to carry an empty
 * list for it.
 */
const byType = filtered(choices, ['appeals', 'members', 'planType']);

// Pages have ten records and count from 0, so page 3 is 20 to 29. Without a chosen direction,
// sorting by type ascends, while sorting by service descends like the untouched list. Choices of
// sections that aren't offered are left out, but the dates are still sent.
test.each([
  [
    'the third page of an untouched list',
    atPage(everything(), 3, newestFirst),
    { range: [20, 29], ...newestFirst },
  ],
  [
    'filtered and sorted',
    byType,
    {
      range: [0, 9],
      sortType: 'type',
      sortOrder: 'asc',
      dateRange: ['02/01/2026', ''],
      type: ['Medical', 'Dental'],
      members: [],
      claimAppealed: ['Claims Appealed'],
    },
  ],
  [
    'filtered, by the usual day',
    filtered({ ...choices, sort: 'service' }, []),
    { range: [0, 9], ...newestFirst, dateRange: ['02/01/2026', ''] },
  ],
  ['the same on its second page', atPage(byType, 2, newestFirst), { ...byType, range: [10, 19] }],
])('what a list asks for: %s', (_view, question, expected) => expect(question).toEqual(expected));

// "partially  paid" has two spaces and so isn't taken for "Partially Paid". An unknown status such
// as "In Review" keeps its capitals.
test.each([
  ['Partially Paid', 'partial', 'statusPartial'],
  ['PENDING', 'pending', 'statusPending'],
  ['open', 'opened', 'statusOpened'],
  ['Open-New', 'open-new', 'statusOpen-new'],
  ['partially  paid', 'partially  paid', 'statusPartially  paid'],
  ['In Review', 'In Review', 'statusIn Review'],
])('the status "%s"', (status, key, icon) => {
  expect([checkStatusType(status), statusCapitalize(status)]).toEqual([key, icon]);
});

test.each<[MemberFlags, string, string]>([
  [{}, 'claim', 'appeal PPO'],
  [{ isPPO: true }, 'claim PPO', 'appeal PPO'],
  [{ isPPO: true, isTorvaGroup: true }, 'claim PPO', 'appeal'],
  [{ isHMO: true }, 'claim', 'appeal'],
])('the paper forms for a contract with %j', (flags, claim, appeal) => {
  // Each text holds the word that the table expects, so the result tells which key was read.
  // Without flags, the claim form comes from submitAClaimUrlHMO and the appeal form from
  // fileAnAppealUrl.
  const texts = {
    submitAClaimUrl: 'claim PPO',
    submitAClaimUrlHMO: 'claim',
    fileAnAppealUrl: 'appeal PPO',
    nonHMOfileAnAppealUrl: 'appeal',
  };
  expect([addressOf('claim', flags, texts), addressOf('appeal', flags, texts)]).toEqual([claim, appeal]);
});

// A bill is expected only in the first case; an amount of zero, a pending claim or a pharmacy
// claim each rule it out.
test.each([
  [
    'a visit',
    { status: 'Processed', providerName: 'Dr. Ann' },
    '35.00',
    { provider: 'Dr. Ann', amount: '$35.00' },
  ],
  ['nothing to pay', { status: 'Processed', providerName: 'Dr. Ann' }, '0.00', undefined],
  ['not decided yet', { status: 'Pending', providerName: 'Dr. Ann' }, '35.00', undefined],
  ['medicine', { status: 'Processed', providerName: 'Corner', type: 'Pharmacy' }, '35.00', undefined],
])('the bill that a member may expect: %s', (_name, claim, totalMemberResponsibility, expected) =>
  expect(billToExpect({ claimNb: '1', ...claim }, { totalMemberResponsibility })).toEqual(expected),
);

// A closed appeal takes over the decision of its services only if they all agree. Mixed decisions,
// or no services, leave it "Closed", and an open appeal stays "Open" whatever they say.
test.each([
  ['Closed', ['Denied', 'Denied'], 'Denied'],
  ['Closed', ['Approved'], 'Approved'],
  ['Closed', ['Approved', 'Denied'], 'Closed'],
  ['Closed', [], 'Closed'],
  ['Open', ['Denied'], 'Open'],
])('an appeal that is %s, with its services %j, is shown as %s', (status, decisions, shown) => {
  const services = decisions.map(serviceDecision => ({ serviceDecision }));
  expect(outcomeOf({ status, services })).toBe(shown);
});

// Every call would be answered with success here, so the failure can only come from the missing
// question. The cast gets the undefined past the type check.
test('a request for the claims list without a question fails at once, without a call', async () => {
  const { ask, sent } = storeForTest(() => ({ ok: true, status: 200 }));
  const outcome = await ask(claims.actions.nuvClaimsListRequest(undefined as never));
  expect([outcome.ended, sent]).toEqual(['failed', []]);
});
