import type { UnknownAction } from 'redux';
import { changeLanguage } from '@/member/changeLanguage';
import { dashboard } from '@/member/dashboard';
import { getMobileSupportedContracts } from '@/member/plan/contracts';
import { trackVisit } from '@/member/trackVisit';
import { getRoute } from '@/services/platform';
import type { ServiceResponse } from '@/services/response';
import { login } from '@/session/login';
import { isPlanOpen, settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { ask } from '@/slices/flowMiddleware';
import { memberOf } from '../../sandbox/members/accounts';
import { openPlan } from '../../sandbox/members/openPlan';
import { forgetAll, memoryOf } from '../../sandbox/memory';
import { startBackEnd, tokensOf } from './backEndForTest';
import { createStore } from './store';
import { storeForTest } from './storeForTest';

const { requestUserInterstitial, setInterstitialContext, changeSelectedContract, checkRefreshToken } =
  login.actions;
const { contentManagementRequest, initSession, languagePreferenceRequest } = settings.actions;

async function setUp() {
  const backEnd = startBackEnd();
  const store = createStore(backEnd.send);

  const signIn = async (member: string, minutes?: number) => {
    await storeAccessAndRefreshToken(tokensOf(member, minutes), store.dispatch, store.getState());
    await store.dispatch(requestUserInterstitial());
  };
  const open = async (plan = 0) => {
    store.dispatch(changeSelectedContract(plan));
    await store.dispatch(initSession());
  };
  /** Resolves when all answers have arrived. */
  const settle = () => new Promise(resolve => setTimeout(resolve, 20));
  return { ...backEnd, store, signIn, open, settle };
}

test('the tenth sign-in of a run is like the first', async () => {
  const { store, asked, signIn, open, settle } = await setUp();

  const visit = async (member: string) => {
    // Resets the sandbox, so that only the app's own memory counts.
    forgetAll();
    // The sign-in page does this each time it opens.
    await store.dispatch(contentManagementRequest({ language: 'en' }));
    asked.length = 0;
    await signIn(member);
    await open();
    const arrival = { state: store.getState(), route: getRoute(), asked: [...asked] };
    if (member === 'dina') await open(1);
    await store.dispatch(languagePreferenceRequest({ language: 'es' }));
    await store.dispatch(checkRefreshToken('accessTokenExpiry'));
    signOut(store.dispatch);
    await settle();
    return { arrival, left: store.getState() };
  };

  const first = await visit('ada');
  for (const member of ['dina', 'hope', 'ada', 'dina', 'hope', 'dina', 'hope', 'ada']) await visit(member);
  expect(await visit('ada')).toEqual(first);
  expect(first.arrival).toMatchObject({
    route: 'digital',
    state: { login: { loginNavigationRoute: 'home' } },
  });
});

test.each<[string, UnknownAction]>([
  ['POST /interstitial/v1/usercontract', requestUserInterstitial()],
  ['POST /interstitial/v1/usercontext', setInterstitialContext({ partyId: 'dina' })],
  ['POST /auth/oauth2/access_token', checkRefreshToken('accessTokenExpiry')],
  ['PUT /accountmanagement/language', languagePreferenceRequest({ language: 'es' })],
  ['GET /dashboard/config', initSession()],
])('an answer to %s that comes after the sign-out reaches nobody', async (call, request) => {
  const { store, asked, signIn, open, hold, settle } = await setUp();
  await signIn('dina');
  await open();
  const answer = hold(call);
  const outcome = ask(store, request);
  await settle();
  signOut(store.dispatch);
  await signIn('ada');
  const state = store.getState();

  answer();
  expect(await outcome).toEqual({ ended: 'void' });
  await settle();
  expect(store.getState()).toEqual(state);
  await store.dispatch(settings.actions.eventSessionRequest({}));
  expect(asked.at(-1)).toBe('POST /mobile/eventSession for ada');
});

test('a change that failed, and texts that came, after the sign-out change nothing for whoever comes next', async () => {
  const { store, asked, signIn, open, hold, refuse, settle } = await setUp();
  const LANGUAGE = 'PUT /accountmanagement/language';
  await signIn('ada');
  await open();
  const fail = hold(LANGUAGE);
  refuse(LANGUAGE);
  void ask(store, languagePreferenceRequest({ language: 'es' }));
  await settle();
  const bring = hold('GET /es/content.json');
  void changeLanguage(store, 'es');
  await settle();
  signOut(store.dispatch);
  await signIn('bea');
  fail();
  bring();
  await settle();
  expect(asked.filter(call => call.startsWith(LANGUAGE))).toEqual([`${LANGUAGE} for ada`]);
  expect(settings.read(store.getState())).toMatchObject({ languagePreference: 'en', chosenLanguage: null });
});

test('a sign-out tells the back ends in the name of the member, and holds whatever they answer', async () => {
  const { store, asked, signIn, open, refuse, settle } = await setUp();
  const untouched = store.getState().login;
  refuse('GET /logout');
  await signIn('ada');
  await open();
  asked.length = 0;
  void store.dispatch(checkRefreshToken('accessTokenExpiry'));
  signOut(store.dispatch);
  await settle();
  expect(getRoute()).toBe('legacy');
  expect([...asked].sort()).toEqual([
    'GET /logout',
    'POST /auth/oauth2/revoke',
    'POST /mobile/clearCache for ada',
  ]);
  expect(store.getState().login).toEqual(untouched);
  await store.dispatch(settings.actions.eventSessionRequest({}));
  expect(asked.at(-1)).toBe('POST /mobile/eventSession');
});

test('tokens are renewed once at a time, and the back end learns again which plan is open', async () => {
  const { store, asked, signIn, open, settle } = await setUp();
  await signIn('ada', 2);
  await open();
  await settle();
  const renewals = () => asked.filter(call => call === 'POST /auth/oauth2/access_token');
  expect(renewals()).toHaveLength(1);
  expect(login.read(store.getState()).accessToken).toBe(tokensOf('ada').accessToken);

  asked.length = 0;
  const renew = () => store.dispatch(checkRefreshToken('accessTokenExpiry'));
  await Promise.all([renew(), renew()]);
  expect(asked).toEqual([...renewals(), 'POST /interstitial/v1/usercontext for ada']);
  expect(renewals()).toHaveLength(1);
});

const REFRESH = 'POST /auth/oauth2/access_token';
const EVENT = 'POST /mobile/eventSession';

test('pages that open with a token that has run out wait for the new one', async () => {
  const { store, asked, signIn, open, hold, settle } = await setUp();
  await signIn('ada');
  await open();
  await settle();
  asked.length = 0;
  const renew = hold(REFRESH);
  await storeAccessAndRefreshToken(tokensOf('ada', -1), store.dispatch, store.getState());
  const event = ask(store, settings.actions.eventSessionRequest({}));
  const flags = ask(store, settings.actions.visibilityFlagRequest({}));
  await settle();
  expect(asked).toEqual([REFRESH]);
  renew();
  expect([await event, await flags]).toMatchObject([{ ended: 'succeeded' }, { ended: 'succeeded' }]);
  expect(asked.filter(call => call === REFRESH)).toHaveLength(1);
});

test('with a new token nothing is asked before the back end knows whose plan is open', async () => {
  const { store, asked, signIn, open, hold, settle } = await setUp();
  await signIn('dina', 30);
  await open();
  await settle();
  asked.length = 0;
  const learn = hold('POST /interstitial/v1/usercontext');
  const renewal = ask(store, checkRefreshToken('accessTokenExpiry'));
  await settle();
  const event = ask(store, settings.actions.eventSessionRequest({}));
  await settle();
  expect(asked).toEqual([REFRESH, 'POST /interstitial/v1/usercontext for dina']);
  learn();
  expect([await renewal, await event]).toMatchObject([{ ended: 'succeeded' }, { ended: 'succeeded' }]);
  expect(asked.at(-1)).toBe(`${EVENT} for dina`);
});

test('while the back end could not be told whose plan is open, it is told before anything else is asked', async () => {
  const { store, asked, signIn, open, refuse, settle } = await setUp();
  const NAME = 'POST /interstitial/v1/usercontext';
  const event = () => ask(store, settings.actions.eventSessionRequest({}));
  await signIn('dina', 30);
  await open();
  await settle();
  const listen = refuse(NAME, 503);
  await ask(store, checkRefreshToken('accessTokenExpiry'));
  asked.length = 0;
  expect(await event()).toMatchObject({ ended: 'failed' });
  expect(asked).toEqual([`${NAME} for dina`]);
  listen();
  expect(await event()).toMatchObject({ ended: 'succeeded' });
  expect(asked.slice(1)).toEqual([`${NAME} for dina`, `${EVENT} for dina`]);
});

test('a request that is refused for its token goes again once, and never in the name of who comes next', async () => {
  const { store, asked, signIn, refuse, hold, settle } = await setUp();
  const request = settings.actions.eventSessionRequest({});
  await signIn('ada', 30);
  asked.length = 0;
  refuse(EVENT, 401);
  expect(await ask(store, request)).toMatchObject({ ended: 'failed' });
  expect(asked).toEqual([`${EVENT} for ada`, REFRESH, `${EVENT} for ada`]);

  const renew = hold(REFRESH);
  void ask(store, request);
  await settle();
  signOut(store.dispatch);
  await signIn('bea', 30);
  asked.length = 0;
  // The new member doesn't wait for what the last one was waiting for.
  await ask(store, request);
  expect(asked).toEqual([`${EVENT} for bea`, REFRESH, `${EVENT} for bea`]);
  asked.length = 0;
  renew();
  await settle();
  expect(asked).toEqual([]);
});

test.each([503, 403])(
  'a refresh that something on the way answers with %d ends nothing: it is tried again, and the token that still holds is used',
  async status => {
    const { store, asked, signIn, refuse, settle } = await setUp();
    const forgive = refuse(REFRESH, status);
    await signIn('ada', 1);
    await settle();
    expect(await ask(store, settings.actions.eventSessionRequest({}))).toMatchObject({ ended: 'succeeded' });
    await ask(store, checkRefreshToken('accessTokenExpiry'));
    expect(login.read(store.getState()).refreshTknFailure).toBeNull();
    forgive();
    await ask(store, settings.actions.eventSessionRequest({}));
    await settle();
    expect(login.read(store.getState()).accessToken).toBe(tokensOf('ada').accessToken);
    expect(asked.filter(call => call === REFRESH).length).toBeGreaterThan(3);
  },
);

test('a change of plan leaves nothing of the plan before, and a refresh under way goes on', async () => {
  const { store, signIn, open, hold, settle } = await setUp();
  await signIn('dina');
  await open(0);
  store.dispatch(dashboard.actions.changeServiceError('of the first plan'));
  const answer = hold('POST /auth/oauth2/access_token');
  const refresh = ask(store, checkRefreshToken('accessTokenExpiry'));
  await open(1);
  answer();
  expect(await refresh).toMatchObject({ ended: 'succeeded' });
  await settle();
  expect(dashboard.read(store.getState()).serviceError).toBeNull();
  const { planId } = getMobileSupportedContracts(store.getState())[1] ?? {};
  expect(login.read(store.getState()).saveInterstitialContextRequest).toMatchObject({ planId });
});

test('what waits for a new token while another plan is opened never reaches that one', async () => {
  const { store, asked, signIn, open, hold, settle } = await setUp();
  await signIn('dina');
  await open(0);
  await settle();
  const renew = hold(REFRESH);
  await storeAccessAndRefreshToken(tokensOf('dina', -1), store.dispatch, store.getState());
  const event = ask(store, settings.actions.eventSessionRequest({}));
  await settle();
  const opened = open(1);
  asked.length = 0;
  renew();
  await Promise.all([event, opened]);
  await settle();
  expect(asked).toContain('POST /interstitial/v1/usercontext for dina');
  expect(asked.filter(call => call.startsWith(EVENT))).toEqual([]);
});

test('the back end hears last of the plan that was opened last, however long the news of another one takes', async () => {
  const { signIn, open, hold, settle } = await setUp();
  await signIn('dina');
  const arrive = hold('POST /interstitial/v1/usercontext');
  const first = await open(0);
  await settle();
  const second = open(1);
  await settle();
  arrive();
  await Promise.all([first, second]);
  await settle();
  const dina = memberOf('dina');
  const plan = dina && openPlan({ member: dina, memory: memoryOf(dina) });
  expect(plan?.contract.contractNumber).toBe(dina?.plans[1]?.contract.contractNumber);
});

test('a plan is left behind as well when the back end could not be told of it again', async () => {
  const { store, refuse, signIn, open } = await setUp();
  await signIn('dina');
  await open(0);
  store.dispatch(dashboard.actions.changeServiceError('of the first plan'));
  const forgive = refuse('POST /interstitial/v1/usercontext');
  await store.dispatch(checkRefreshToken('accessTokenExpiry'));
  forgive();
  await open(1);
  expect(dashboard.read(store.getState()).serviceError).toBeNull();
});

test('a plan opens also for whom the back end names no role', async () => {
  const { store, signIn, open } = await setUp();
  await signIn('ada');
  const { userInterstitialSuccess: lists } = login.read(store.getState());
  const [plan] = getMobileSupportedContracts(store.getState());
  if (!lists?.user || !plan) throw new Error('Ada has no plan.');
  store.dispatch(
    login.actions.requestUserInterstitialSuccess({
      ...lists,
      user: { ...lists.user, role: undefined },
      mobileContracts: [{ ...plan, principalRole: undefined }],
    }),
  );
  await open();
  expect(isPlanOpen(store.getState())).toBe(true);
});

test('a plan whose start failed has left nothing, and is not open', async () => {
  const { store, refuse, signIn, open } = await setUp();
  await signIn('dina');
  await open(0);
  expect(isPlanOpen(store.getState())).toBe(true);
  refuse('GET /older/member');
  await open(1);
  expect(isPlanOpen(store.getState())).toBe(false);
  expect(dashboard.read(store.getState())).toEqual(dashboard.initialState);
});

test('the older platform lets a member in by password, counts visits, and the app keeps no password', async () => {
  const answers: Record<string, ServiceResponse> = {
    login: {
      ok: true,
      status: 200,
      data: { data: { logoutUrl: '/bye', touchIdDescription: ['Your finger'], trackingEventCode: 'E7' } },
    },
  };
  const { store, ask, sent } = storeForTest(
    ({ path }) => answers[path] ?? { ok: true, status: 200, data: {} },
  );
  const credentials = { username: 'emil', password: 'correct horse' };
  await ask(login.actions.loginRequest(credentials));
  expect(login.read(store.getState())).toMatchObject({
    logoutUrl: '/bye',
    touchDisclaimer: ['Your finger'],
    androidTouchDisclaimer: [],
  });
  expect(JSON.stringify(store.getState())).not.toContain('correct horse');
  trackVisit(store, 'MYPLAN');
  expect(sent.at(-1)).toEqual({
    path: '/member/track',
    request: { eventCode: 'MYPLAN', trackingEventCode: 'E7' },
  });

  for (const [status, failure] of [
    [404, '404'],
    [302, 'I am being redirected'],
  ] as const) {
    answers.login = { ok: false, status, data: null };
    expect(await ask(login.actions.loginRequest(credentials))).toMatchObject({ ended: 'failed', failure });
  }
});
