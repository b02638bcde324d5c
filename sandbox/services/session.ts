import { readFileSync } from 'node:fs';
import type { Contract, Language } from '../../src/services/member/session';
import { sessionOperations } from '../../src/services/member/session';
import { olderSessionOperations } from '../../src/services/older/session';
import { operationsOf } from '../../src/services/operation';
import { answer, type Call } from '../answering';
import { deepLinks } from '../members/deepLinks';
import type { DemoMember } from '../members/members';
import { configurationOf, type Plan } from '../members/plans';
import { texts } from '../texts/texts';
import { linksOf } from './delegates';

const allPlans = ({ plans, actsFor = [] }: DemoMember) => [
  ...plans,
  ...actsFor.flatMap(({ plan }) => plan ?? []),
];

/** The plan that this session is about: the one that the app has told, else the only one. */
export function openPlan({ member, memory }: Pick<Call, 'member' | 'memory'>): Plan | undefined {
  const number = memory.get('openPlan', () => '');
  const plans = allPlans(member);
  return plans.find(({ contract }) => contract.contractNumber === number) ?? plans[0];
}

/** The person whose plan is open: the member, or who lets the member act. */
const personOf = (member: DemoMember, plan: Plan) =>
  member.actsFor?.find(({ plan: other }) => other === plan)?.person.firstName ?? member.firstName;

const configuration = (call: Pick<Call, 'member' | 'memory'>) => {
  const { member, memory } = call;
  const plan = openPlan(call);
  if (!plan) throw new Error(`${member.userId} has no plan`);
  return configurationOf(
    { ...plan, flags: { ...plan.flags, ...memory.get('flags', () => ({})) } },
    {
      firstName: personOf(member, plan),
      email: { email: `${member.userId}@example.com`, verified: member.emailVerified !== false },
    },
  );
};

const contracts = (plans: readonly Plan[] = []): Contract[] => plans.map(({ contract }) => contract);

const setContext = ({ request, member, memory }: Call<Record<string, unknown>>) => {
  const number = request.selectedPlanContractNumber ?? request.contractNumber ?? request.currentContract;
  memory.set('openPlan', number);
  const plan = openPlan({ member, memory });
  return {
    response: { responseCode: '000' },
    context: {
      loggedInUserDetails: { partyId: `P${member.memberNumber.slice(2)}` },
      selectedPlan: {
        segment: plan?.contract.segment,
        groupNumber: '70420',
        planName: plan?.contract.planName,
      },
    },
  };
};

answer(sessionOperations, {
  requestUserInterstitial: call => {
    const { member } = call;
    const number = member.memberNumber.slice(2);
    return {
      response: { responseCode: '000' },
      logoutUrl: '/logout',
      user: { cipid: number, loggedInPartyId: `P${number}`, role: member.role },
      partyInfo: { partyId: `P${number}`, firstName: member.firstName, lastName: 'Sample' },
      mobileContracts: contracts(member.plans),
      webContracts: contracts(member.webPlans),
      delegations: (member.actsFor ?? []).map(({ person, plan }) => ({
        partyId: '',
        ...plan?.contract,
        ...person,
        ...linksOf(call)[person.partyId ?? ''],
      })),
    };
  },
  setInterstitialContext: call => setContext(call as Call<Record<string, unknown>>),
  getConfig: configuration,
  getDelegateConfig: call => {
    const { flags, data } = configuration(call);
    const access = call.member.actsFor?.find(({ plan }) => plan === openPlan(call))?.access;
    return { flags, delegateAccess: access, data };
  },
  postForceUpdate: () => ({
    data: { forceUpdate: false, downtime: false, appStoreURL: 'https://example.com/app' },
  }),
  getDeepLinkContent: () => deepLinks,
  getContentManagement: ({ request }) =>
    texts[(request as unknown as { language: Language }).language] ?? texts.en,
  getEventSession: () => ({}),
  postLogEvent: () => ({}),
  postLog: () => ({}),
  updateLanguage: ({ request, memory }) => {
    memory.set('flags', { ...memory.get('flags', () => ({})), isEnglish: request.language !== 'es' });
    return {};
  },
  clearCache: () => ({}),
});

const { get } = operationsOf('member');

/** Addresses that no service has: where a session ends, and where links open the app in a browser. */
answer(
  { logout: get('/logout'), deepLink: get('/open/{page}') },
  {
    logout: () => ({}),
    deepLink: ({ context }) => context.html(readFileSync(`${process.env.DIST ?? 'dist'}/index.html`, 'utf8')),
  },
);

answer(olderSessionOperations, {
  postcontext: call => setContext(call as Call<Record<string, unknown>>),
  getConfig: configuration,
});
