/*
 * Plays through the life of a phone as a recipient of push messages: permission, registration,
 * pressed messages and messages that arrive while the app is open. Each test signs in on a route,
 * opens a home and then moves the simulated phone. The results are read from the requests that
 * were sent and from the calls to NavigationService. The simulated phone is shared by the module,
 * while each signIn makes a new store.
 */
import { storeForTest } from '@/app/storeForTest';
import { dashboard } from '@/member/dashboard';
import { phone } from '@/native/device/notificationsForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { type Route, setRoute } from '@/services/platform';
import type { ServiceResponse } from '@/services/response';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { resetMember } from '@/slices/actions';
import { pushDevice } from './state';

const REGISTER = '/mobile/notify/register';
/**
 * A timeout runs after the promise callbacks that are already waiting. Registration awaits the
 * device's description first, so checking without this pause would come too early.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));

function signIn(route: Route) {
  setRoute(route);
  // The answer sits in an object so that a test can exchange it later; the store reads answer.now
  // for each request.
  const answer: { now: ServiceResponse } = { now: { ok: true, status: 200, data: {} } };
  const { store, ask, sent } = storeForTest(() => answer.now);
  // A helper gets no contract of their own. The same hccId then comes from a delegation by another
  // party, P2.
  const choose = (hccId: string, isHelper = false) =>
    store.dispatch(
      login.actions.requestUserInterstitialSuccess({
        response: { responseCode: '000' },
        user: { cipid: '1', loggedInPartyId: 'P1', role: ['MEM'] },
        mobileContracts: isHelper ? [] : [{ app: 'digital', partyId: 'P1', hccId }],
        webContracts: [],
        delegations: isHelper ? [{ partyId: 'P2', hccId }] : [],
      }),
    );
  choose('KX1');
  store.dispatch(settings.actions.enterPlan());
  // The kind of home matters: "digital" stands for the second brand's home, whatever the route.
  const openHome = async (home = 'navredesign') => {
    await ask(pushDevice.actions.receivePush(home));
    await settle();
  };
  const registered = () =>
    sent.filter(({ path }) => path === REGISTER).map(({ request }) => request as Record<string, unknown>);
  return { store, sent, answer, choose, openHome, registered };
}

/** The member presses a message that contains this data. */
const press = (trigger: object | null, data: object | null = null) =>
  phone.press({ notification: { request: { content: { data }, trigger } } } as never);

// Covers both halves of the rule "once for each address and member": reopening the home adds
// nothing, but a new member does.
test('a device registers once for its member when they allow messages, and anew for the next one', async () => {
  const { store, choose, openHome, registered } = signIn('digital');
  phone.address = undefined;
  await openHome();
  // Members aren't asked for a permission that is of no use to them.
  expect(phone.timesAsked).toBe(0);
  phone.address = 'token-1';
  await openHome();
  await openHome();
  // Two openings ask for permission once, and without permission nothing is registered.
  expect([phone.timesAsked, registered()]).toEqual([1, []]);
  // Changed in the phone's settings.
  phone.isAllowed = true;
  const texts = { tabBar: { messages: 'Mensajes' } };
  store.dispatch(settings.actions.contentManagementSuccess({ language: 'es', texts } as never));
  await openHome();
  expect(phone.channel).toBe('Mensajes');
  await openHome();
  expect(phone.timesAsked).toBe(1);
  // Matching an array also checks its length, so this proves that the two openings sent just one
  // registration.
  expect(registered()).toMatchObject([{ token: 'token-1', hccId: 'KX1', segment: '', pushOptIn: true }]);

  store.dispatch(resetMember('signOut'));
  phone.move('token-2');
  await settle();
  // The address has changed, but nobody is signed in, so there is no member to register it for. It
  // stays due until KX2 is chosen and the home opens.
  expect(registered()).toHaveLength(1);
  choose('KX2');
  await openHome();
  expect(registered().slice(1)).toMatchObject([{ token: 'token-2', hccId: 'KX2' }]);
});

// The first attempt gets a 500, which marks the address as due again. The next opening sends the
// second request, and the one after it sends none, which makes two in all.
test('a registration that failed is made up for when the home opens again', async () => {
  const { answer, openHome, registered } = signIn('digital');
  await openHome();
  answer.now = { ok: false, status: 500 };
  phone.move('token-1');
  await settle();
  answer.now = { ok: true, status: 200, data: {} };
  await openHome();
  await openHome();
  expect(registered()).toHaveLength(2);
});

// The home decides before the route does. The id therefore comes from the dashboard's contract,
// C7, and isCvk is left out.
test('the second brand’s home registers its members on every platform', async () => {
  const { store, openHome, registered } = signIn('U65');
  const memberView = { contract: { contractID: 'C7' } };
  store.dispatch(dashboard.actions.getConfigSuccess({ flags: {}, data: { memberView } }));
  await openHome('digital');
  phone.move('token-1');
  await settle();
  expect(registered()).toMatchObject([{ hccId: 'C7', segment: 'U65' }]);
  expect(registered()[0]).not.toHaveProperty('isCvk');
});

// Differs from the test before only in the home: U65 with the default home yields no member to
// register, so even a new address sends nothing.
test('members whose platform has no push messages are not registered', async () => {
  const { openHome, registered } = signIn('U65');
  await openHome();
  phone.move('token-1');
  await settle();
  expect(registered()).toEqual([]);
});

// A press must be followed exactly once, and it must survive until the member is inside the plan.
test('a pressed message opens the list once, also when it started the app', async () => {
  const open = jest.spyOn(NavigationService, 'open').mockImplementation();
  const { store, openHome } = signIn('digital');
  await openHome();
  press(null);
  // Opening the home again must not repeat the press that was already followed.
  await openHome();
  expect(open.mock.calls).toEqual([['pushNotifications']]);
  press({ type: 'push', payload: { caseId: 'K7' } });
  expect(open).toHaveBeenLastCalledWith('messageCenter', { caseId: 'K7' });
  // The caseId may come in the trigger's payload or in the content's data, and both lead to the
  // conversation.
  press({ type: 'push' }, { caseId: 'K8' });
  expect(open).toHaveBeenLastCalledWith('messageCenter', { caseId: 'K8' });

  store.dispatch(resetMember('signOut'));
  press(null);
  // Still three calls: the press after signing out waits. It becomes the fourth only after
  // enterPlan and an opened home.
  expect(open).toHaveBeenCalledTimes(3);
  store.dispatch(settings.actions.enterPlan());
  await openHome();
  expect(open).toHaveBeenCalledTimes(4);
});

// The message names a conversation, K7, yet the helper lands on the general list instead.
test('who helps somebody is led to no conversation of theirs', async () => {
  const open = jest.spyOn(NavigationService, 'open').mockImplementation();
  const { openHome, choose } = signIn('digital');
  choose('KX1', true);
  await openHome();
  press({ type: 'push', payload: { caseId: 'K7' } });
  expect(open.mock.lastCall?.[0]).toBe('pushNotifications');
});

// The whole list of requests is compared, so the arrival must cause this one request and no other.
test('a message that comes while the app is open makes the tab ask for news', async () => {
  const { sent, openHome } = signIn('digital');
  await openHome();
  phone.receive();
  expect(sent.map(({ path }) => path)).toEqual(['messagecentersvc/getConversations']);
});
