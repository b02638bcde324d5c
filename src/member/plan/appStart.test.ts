import { storeForTest } from '@/app/storeForTest';
import type { Contract } from '@/services/member/session';
import { getRoute } from '@/services/platform';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { dashboard } from '../dashboard';

interface Answers {
  plans?: Partial<Contract>[];
  role?: string;
  people?: object[];
  config?: object;
  delegate?: object;
  member?: object;
  lacksTexts?: boolean;
}

/** Signs somebody in and starts their session. `meanwhile` is sent before the start gets its first answer. */
async function start(
  { plans = [], people = [], role = 'MEM', config, delegate, member, lacksTexts }: Answers,
  meanwhile?: { type: string },
) {
  const answers: Record<string, object> = {
    '/interstitial/v1/usercontract': {
      user: { role: [role] },
      mobileContracts: plans,
      webContracts: [],
      delegations: people,
    },
    '/dashboard/config': { flags: { touAccepted: true }, data: {}, ...config },
    '/delegate/init': { flags: { touAccepted: true }, data: {}, ...delegate },
    '/member': { memberObject: { defaultContract: { isEmployeeGroup: false } }, ...member },
  };
  const { store, ask, sent } = storeForTest(async ({ path }) => {
    const name = path.replace(/\?.*/, '');
    const isFirst = sent.filter(request => request.path === name).length === 1;
    if (meanwhile && isFirst && name === '/dashboard/config') void ask(meanwhile);
    if (lacksTexts && name === '{language}/content.json') return { ok: false, status: 500 };
    return { ok: true, status: 200, data: answers[name] ?? { response: { responseCode: '000' } } };
  });
  await ask(login.actions.requestUserInterstitial());
  sent.length = 0;
  const { ended } = await ask(settings.actions.initSession());
  const { loginNavigationRoute: route } = login.read(store.getState());
  return { ended, route, asked: sent.map(({ path }) => path) };
}

const digital = { contractNumber: 'C1', app: 'digital', segment: 'Under 65', planInclude: 'Health' };
const medicare = { contractNumber: 'C1', app: 'legacy', segment: 'Medicare', planInclude: 'Health' };
const older = { contractNumber: 'C1', app: 'legacy', segment: 'Over 65', planInclude: 'Health' };
const newcomer = { flags: { touAccepted: true, onBoardingFlag: false } };

test.each<[string, string, Answers]>([
  ['a member', 'home', { plans: [digital] }],
  ['a new Medicare member', 'onBoarding', { plans: [medicare], config: newcomer }],
  ['a new member without Medicare', 'home', { plans: [digital], config: newcomer }],
  ['a new caregiver', 'onBoarding', { people: [medicare], delegate: newcomer }],
  ['a caregiver for a new member', 'home', { people: [medicare], config: newcomer }],
  [
    'an unproven address',
    'pendingEmailVerification',
    { plans: [digital], config: { email: { email: 'ada@example.com', verified: false } } },
  ],
  ['a welcome page', 'WelcomeView', { plans: [older], member: { memberObject: { welcomeURL: '/hello' } } }],
  ['nothing to open', 'defaultErrorMessage', { plans: [digital, older] }],
  [
    'a caregiver whose list lacks the new plan',
    'defaultErrorMessage',
    { people: [{ ...medicare, contractNumber: undefined }] },
  ],
  ['nothing to read', 'defaultErrorMessage', { plans: [digital], lacksTexts: true }],
])('%s starts at "%s"', async (_who, route, answers) => {
  expect(await start(answers)).toMatchObject({ route });
});

test('each platform is told the plan and loads what it needs', async () => {
  expect((await start({ people: [digital] })).asked).toEqual([
    '/interstitial/v1/usercontext',
    '/dashboard/config',
    '/delegate/init',
    '{language}/content.json',
  ]);
  expect((await start({ plans: [{ ...older, segment: 'Under 65' }] })).asked).toEqual([
    '/interstitial/v1/usercontext',
    '/member/context',
    '/dashboard/config',
    '/member',
    '{language}/content.json',
  ]);
  expect(getRoute()).toBe('U65');
});

test.each([
  { planInclude: 'dental, vision' },
  { planInclude: null },
  { segment: null, expirationDate: null },
])('a plan that is described like this locks nobody out: %j', async described => {
  const plans = [{ ...digital, ...described } as Partial<Contract>];
  expect(await start({ plans })).toMatchObject({ ended: 'succeeded', route: 'home' });
});

test('a plan that only the website serves starts no session', async () => {
  const pharmacy = { ...digital, planInclude: 'Pharmacy' };
  expect(await start({ plans: [pharmacy] })).toEqual({ ended: 'succeeded', route: 'webView', asked: [] });
});

test('a page that asks for the configuration too does not end the start', async () => {
  const { ended, route } = await start({ plans: [digital] }, dashboard.actions.getConfigRequest());
  expect([ended, route]).toEqual(['succeeded', 'home']);
});
