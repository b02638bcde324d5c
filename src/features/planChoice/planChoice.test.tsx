import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { pressPhoneBack } from '@/app/phoneBackForTest';
import { pressText as press, press as pressOn } from '@/app/signedInForTest';
import { getCaregiverStatus, getCurrentSelectedContract } from '@/member/plan/contracts';
import { member } from '@/member/plan/olderMember';
import { switchAccount } from '@/member/plan/switchAccount';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { careTeamOperations } from '@/services/member/careTeam';
import { getRoute } from '@/services/platform';
import { type InterstitialRecord, login } from '@/session/login';
import { savedFor } from '@/session/savedFor';
import { settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { getOpenPlan } from '@/session/tokens';
import { memberAsks } from '../../../sandbox/askForTest';
import { forgetAll } from '../../../sandbox/memory';
import { orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { webPageOf } from './usePlanChoice';

beforeEach(forgetAll);

async function signIn(member: string) {
  const app = await openApp();
  await enter(app.store, member);
  return app;
}

/** Dina has several plans and opens this one. */
async function openRetireePlan() {
  const app = await signIn('dina');
  await press('Sample Retiree Plan');
  await pageIs('home');
  return app;
}
const LIST = 'POST /interstitial/v1/usercontract';

/** The destination of a link in an email. */
const CLAIMS = { destination: 'claims', params: { reason: 'CLAIMS' } };

/** Scrolls to the end of the first terms, and accepts them. */
async function agree() {
  const text = await screen.findByLabelText('Terms of use');
  const button = screen.getByRole('button', { name: 'Agree' });
  await fireEvent.press(screen.getByRole('checkbox'));
  expect(button).toBeDisabled();
  await fireEvent(text, 'layout', { nativeEvent: { layout: { height: 300 } } });
  await fireEvent(text, 'contentSizeChange', 300, 200);
  await pressOn(button);
}
const planName = ({ getState }: { getState: () => object }) =>
  getCurrentSelectedContract(getState())?.planName;
const starts = (asked: string[]) => asked.filter(call => call.includes('/usercontext'));

test.each([
  ['ada', 'home', 'digital'],
  ['bea', 'pendingEmailVerification', 'digital'],
  ['carl', 'home', 'digital'],
  ['emil', 'home', 'legacy'],
  ['fay', 'home', 'digital'],
])('%s comes straight to "%s" on the %s platform', async (member, page, route) => {
  await signIn(member);
  await pageIs(page);
  expect(getRoute()).toBe(route);
});

test('dina chooses a plan, agrees to the terms once, and no second tap counts', async () => {
  const { store, asked } = await signIn('dina');
  await screen.findByText(/^Ended December 31/);
  await press('Sample Group PPO');
  await press('Sample Retiree Plan');
  await press('Sample Pharmacy');
  await press('Tom Sample');
  await press('Cancel');

  await agree();
  await pageIs('home');
  expect(planName(store)).toBe('Sample Group PPO');
  expect(starts(asked)).toHaveLength(1);

  await act(() => signOut(store.dispatch));
  await enter(store, 'dina');
  await press('Sample Group PPO');
  await pageIs('home');
});

test('the plan that was pressed opens, even if a newer list has another order by then', async () => {
  const { store } = await signIn('dina');
  const lists = login.read(store.getState()).userInterstitialSuccess as InterstitialRecord;
  // A plan that was renewed is listed twice. Only the contracts differ.
  const plans = lists.mobileContracts?.map(plan => ({ ...plan, partyId: 'P1004', planId: 'PL1004' })) ?? [];
  const list = (mobileContracts: typeof plans) =>
    act(() => store.dispatch(login.actions.requestUserInterstitialSuccess({ ...lists, mobileContracts })));
  await list(plans);
  await press('Sample Retiree Plan');
  await list(plans.map(plan => ({ ...plan })).reverse());
  expect(screen.getByText('Opening your plan')).toBeOnTheScreen();
  await pageIs('home');
  expect(planName(store)).toBe('Sample Retiree Plan');
});

test('gus opens the plan of the person he acts for', async () => {
  const { store } = await signIn('gus');
  await press('Ada Sample');
  await pageIs('home');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ perRepKey: 'personalRep' });
  expect(getCaregiverStatus(store.getState())).toBe(true);
});

test('hope opens her one plan, and the app turns Spanish', async () => {
  const { store } = await signIn('hope');
  await press('Pellar Básico');
  await pageIs('home');
  expect(getRoute()).toBe('U65');
  expect(settings.read(store.getState())).toMatchObject({ languagePreference: 'es' });
  expect(member.read(store.getState()).visibilityRules?.segment).toBe('U65');
  // Her plan sends no data about her.
  await act(() => NavigationService.navigate('myAccount'));
  await screen.findByText('Hope Sample');
});

test('dina chooses in the language that the device remembers', async () => {
  const { store } = await openApp();
  await screen.findByText('Sign in');
  store.dispatch(savedFor.actions.changeSavedFor('P1004'));
  store.dispatch(settings.actions.changeStoredLanguage('ES'));
  await enter(store, 'dina');
  await screen.findByText('¿Qué plan quiere abrir?');
  await screen.findAllByText(/^Desde el \d+ de /);
});

test('an invitation is accepted with the right member number', async () => {
  await signIn('dina');
  await press('Rosa Sample');
  await press('Accept');
  await screen.findByText(/^Please check this/);
  await fireEvent.changeText(screen.getByLabelText('Member ID'), 'KX1');
  await press('Accept');
  await screen.findByText(/does not belong/);
  await press('Not now');
  await press('Keep writing');
  await fireEvent.changeText(screen.getByLabelText('Member ID'), ' kx 2001 ');
  // The answer is lost.
  orderMisbehaviour({ operation: 'linkMemberToDelegate', status: 500, done: true, once: true });
  await press('Accept');
  await screen.findByText('Thank you. You can now help Rosa Sample.');
  expect(screen.queryByText('Accept the invitation')).toBeNull();
});

test.each([
  ['fails', 500],
  // A code in place of the member's plans is no list either.
  ['is only a code', 200],
])(
  'a plan that was just accepted opens, and no other in its place, though the new list first %s',
  async (_how, status) => {
    const friendsandfamily = { firstName: 'Fay', email: 'fay@example.com', privacySetting: 'view' };
    await memberAsks('ada')(careTeamOperations.putMyCareTeamUpdate, { friendsandfamily } as never);
    const { store, refuse } = await signIn('fay');
    await press('Ada Sample');
    await fireEvent.changeText(await screen.findByLabelText('Member ID'), 'KX1001');
    const mend = refuse(LIST, status, { response: { responseCode: '020' } });
    await press('Accept');
    await press('Ada Sample');
    await pageIs('defaultErrorMessage');
    mend();
    await press('Try again');
    await pageIs('home');
    expect(getCurrentSelectedContract(store.getState())?.contractNumber).toBe('C1001');
  },
);

test('whoever has a plan of their own finds an invitation on its home', async () => {
  const friendsandfamily = { firstName: 'Carl', email: 'carl@example.com', privacySetting: 'view' };
  await memberAsks('ada')(careTeamOperations.putMyCareTeamUpdate, { friendsandfamily } as never);
  await signIn('carl');
  await press('Would like your help with their plan');
  await press('Ada Sample');
  await screen.findByText('Accept the invitation');
});

test('whoever’s plan isn’t listed yet reads why another look fails, and finds it later', async () => {
  const app = await openApp();
  const lists = { mobileContracts: [], webContracts: [], delegations: [] };
  app.refuse(LIST, 200, { response: { responseCode: '000' }, user: {}, ...lists });
  await enter(app.store, 'ada');
  await screen.findByText('We can’t find your plan yet');
  const mend = app.refuse(LIST);
  await press('Look again');
  await screen.findByText('We can’t load this right now');
  mend();
  await press('Try again');
  await screen.findByText('Sample HMO');
});

test('whoever has nothing to choose tries a failed start again without another sign-in or another press on the link', async () => {
  const app = await openApp();
  const mend = app.refuse('GET /dashboard/config');
  await act(() => void app.store.dispatch(login.actions.loginDeepLinkPage(CLAIMS)));
  await enter(app.store, 'ada');
  await pageIs('defaultErrorMessage');
  // Below is only the sign-in page.
  await pressPhoneBack();
  await press('No');
  await press('Try again');
  await pageIs('defaultErrorMessage');
  mend();
  await press('Try again');
  await pageIs('claims');
});

test('the link that led here waits until the same plan has opened, and its first terms are agreed to', async () => {
  const { store, refuse } = await signIn('dina');
  await act(() => void store.dispatch(login.actions.loginDeepLinkPage(CLAIMS)));
  const mend = refuse('POST /interstitial/v1/usercontext', 503);
  await press('Sample Group PPO');
  await pageIs('defaultErrorMessage');
  mend();
  await press('Try again');
  await agree();
  await pageIs('claims');
  expect(planName(store)).toBe('Sample Group PPO');
});

test('whoever can’t open another plan stays with the last one, or chooses anew', async () => {
  const { store, refuse } = await openRetireePlan();
  await act(switchAccount);
  const mend = refuse('GET /dashboard/config');
  await press('Sample Dental');
  await pageIs('defaultErrorMessage');
  await press('Choose another plan');
  await pageIs('interstitial');
  await press('Stay with Sample Retiree Plan');
  await pageIs('defaultErrorMessage');
  mend();
  await press('Stay with Sample Retiree Plan');
  await pageIs('home');
  expect(planName(store)).toBe('Sample Retiree Plan');
});

test('where no plan opens, the card is always that of the plan which is tried', async () => {
  const { refuse } = await openRetireePlan();
  await act(switchAccount);
  refuse('GET /dashboard/config');
  await press('Sample Dental');
  await pageIs('defaultErrorMessage');
  await screen.findByText(/KX1024/);
  await press('Stay with Sample Retiree Plan');
  await screen.findByText(/KX1014/);
  expect(screen.queryByText(/KX1024/)).toBeNull();
});

test('whoever turns back while another plan is still tried works in the plan that they see', async () => {
  const { store, refuse, hold } = await openRetireePlan();
  await act(switchAccount);
  const mend = refuse('GET /dashboard/config');
  await press('Sample Dental');
  await pageIs('defaultErrorMessage');
  mend();
  const answer = hold('GET /dashboard/config');
  // The page automatically tries again.
  await waitFor(() => expect(settings.read(store.getState()).initializing).toBe(true));
  await press('Stay with Sample Retiree Plan');
  await act(async () => answer());
  await pageIs('home');
  expect(planName(store)).toBe('Sample Retiree Plan');
  expect(getOpenPlan()).toMatchObject({ planName: 'Sample Retiree Plan' });
});

test('after a sign-out no answer opens anything', async () => {
  const { store, hold } = await signIn('dina');
  const answer = hold('GET /dashboard/config');
  await press('Sample Retiree Plan');
  await waitFor(() => expect(settings.read(store.getState()).initializingLegacy).toBe(true));
  await act(() => signOut(store.dispatch));
  await act(async () => answer());
  await pageIs('login');
});

test('whoever changes their mind keeps the open plan, and the page that they left', async () => {
  const { store } = await openRetireePlan();
  await act(() => NavigationService.navigate('claims'));
  await act(switchAccount);
  await press('Stay with Sample Retiree Plan');
  await pageIs('claims');
  expect(planName(store)).toBe('Sample Retiree Plan');
});

test('a plan that opens on the web is the one that the website hears of, and the last one opens anew', async () => {
  await openRetireePlan();
  await act(switchAccount);
  await press('Sample Pharmacy');
  await pageIs('webView');
  expect(getOpenPlan()).toMatchObject({ planName: 'Sample Pharmacy' });
  await act(() => NavigationService.goBack());
  await press('Stay with Sample Retiree Plan');
  await pageIs('home');
  expect(getOpenPlan()).toMatchObject({ planName: 'Sample Retiree Plan' });
});

test('whoever opens another plan is asked once before a letter about the last one is lost', async () => {
  const { store } = await openRetireePlan();
  await act(() => NavigationService.navigate('messageCenter'));
  await press('Write a message');
  await press('Select');
  await press('General Question');
  await press('Write your message');
  await fireEvent.changeText(await screen.findByLabelText('Your message'), 'I was billed twice.');

  await act(switchAccount);
  await press('Sample Dental');
  await press('Keep writing');
  expect(screen.getByDisplayValue('I was billed twice.')).toBeOnTheScreen();
  expect(planName(store)).toBe('Sample Retiree Plan');

  await act(switchAccount);
  await press('Sample Dental');
  await press('Leave');
  await pageIs('home');
  expect(planName(store)).toBe('Sample Dental');
});

test.each([
  [{ planInclude: 'Pharmacy' }, {}, 'my-plan', true],
  [{ planName: 'VaskaMedicare Rx', planInclude: 'Drugs' }, {}, 'my-plan', true],
  [{ planInclude: 'Vision' }, { rxLinkOut: 'rx', dentalRxLinkOut: 'dental' }, 'rx', false],
  [{ planInclude: 'Vision' }, { dentalRxLinkOut: 'dental' }, 'dental', false],
  [{ planInclude: 'Vision' }, {}, 'home', false],
])('the web plan %j with %j opens the page "%s"', (plan, links, page, handsOver) => {
  const contract = { app: 'legacy', partyId: 'P1', ...plan };
  const { responseURL, contractData } = webPageOf(contract, { login: { userInterstitialSuccess: links } });
  expect(responseURL).toMatch(new RegExp(`(^|/)${page}$`));
  expect(contractData).toBe(handsOver ? contract : null);
});
