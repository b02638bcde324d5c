/*
 * Drives the app against a back end for tests, from the login page through both ways of finding a
 * user id. The tests start afresh, call `open` to reach the member's form, type by label and wait
 * for a text of the page that should follow. Where the screen can't show what was kept or left
 * out, they read the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp, pageIs } from '@/app/appForTest';
import { startBackEnd } from '@/app/backEndForTest';
import { startPress } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { noteReach } from '@/services/reach';
import { login } from '@/session/login';
import { makeMemberSend } from '@/session/send';
import { lastFourOf } from '../../../../sandbox/entrance/people';
import { memberOf } from '../../../../sandbox/members/accounts';
import { orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { startAfresh, tap, write } from '../entranceForTest';
import { registration } from '../state';

beforeEach(startAfresh);

const valueIn = async (label: string) => (await screen.findByLabelText(label)).props.value;

/**
 * Waits for the login page before it navigates, and for the form's title before it returns, so a
 * test can type at once. A test that needs to disturb the connection passes its own back end.
 */
async function open(backEnd = startBackEnd()) {
  const app = await openApp(undefined, backEnd);
  await pageIs('login');
  await act(() => NavigationService.navigate('forgotUserID'));
  await screen.findByText('Find your user ID');
  return app;
}

// Compared with the first row, the third changes only the birthday and the fourth only the number.
// One wrong fact is thus enough to prevent a match, and the text doesn't tell which one it was.
test.each([
  ['KX1001', '04/12/1988', 'ada'],
  ['KX1009', '02/03/1990', 'You have no account yet'],
  ['KX1001', '04/13/1988', 'We didn’t find you'],
  ['KX9999', '04/12/1988', 'We didn’t find you'],
])('the member %s, born %s, reads: %s', async (number, birthday, expected) => {
  await open();
  await write({ 'Member ID': number, 'Date of birth': birthday });
  await tap('Next');
  await screen.findByText(expected);
});

test('who has no account yet creates one without typing anything twice', async () => {
  await open();
  // The number has a space and small letters. The field turns 'kx 1009' into 'kx1009' and keeps
  // the case, and the plan must still match it with the member written as KX1009 in the table
  // above.
  await write({ 'Member ID': 'kx 1009', 'Date of birth': '02/03/1990' });
  await tap('Next');
  await tap('Create an account');
  await screen.findByText('Who are you?');
  expect([await valueIn('Member ID'), await valueIn('Date of birth')]).toEqual(['kx1009', '02/03/1990']);
});

test('a look at another way in takes nothing from the first, nor the clock that clears it', async () => {
  const { store } = await open();
  await write({ 'Member ID': 'KX9999', 'Date of birth': '04/12/1988' });
  await tap('Next');
  await tap('Help and resources');
  await tap('Create an account as a caregiver');
  await write({ 'Welcome ID': '' });
  // Each press leaves one page: first the caregiver's registration, then the resources. The flow
  // below still shows that nobody was found, which is why its button can be tapped afterwards.
  for (const page of ['resources', 'forgotUserID']) {
    await startPress(screen.getByLabelText('Back'));
    await pageIs(page);
  }
  expect(registration.read(store.getState()).registrationData).toMatchObject({
    memberId: 'KX9999',
    startIdleTimeout: true,
  });
  await tap('Check it again');
  expect(await valueIn('Member ID')).toBe('KX9999');
});

test('a caregiver is found by other facts, of which the digits stay on the page, and signs in with the ID', async () => {
  const { store } = await open();
  await tap('I’m a caregiver without a card');
  const fay = memberOf('fay');
  const lastFour = fay ? lastFourOf(fay) : '';
  await write({ 'Email address': 'fay@example.com', 'Date of birth': '11/21/1979' });
  await write({ 'Last four digits of your Social Security number': lastFour });
  await tap('Next');
  await screen.findByText('fay');
  // The whole state is searched as text, so the digits would be noticed under whatever key they
  // were stored.
  expect(JSON.stringify(store.getState())).not.toContain(lastFour);
  await tap('Go to sign-in');
  await waitFor(() => expect(login.read(store.getState()).username).toBe('fay'));
});

test('without an answer nothing is claimed, and everything typed stays', async () => {
  await open();
  await write({ 'Member ID': 'KX1001', 'Date of birth': '04/12/1988' });
  // The second answer says that a person was found, but lacks the user id.
  for (const fault of [{ status: 503 }, { spoilt: 'patchy' }] as const) {
    // `once` limits the fault to a single request, so each pass meets its own, and the attempt
    // after the loop gets a proper answer.
    orderMisbehaviour({ operation: 'postIdentification', ...fault, once: true });
    await tap('Next');
    await screen.findByText('We couldn’t check this');
  }
  // The Enter key.
  await fireEvent(screen.getByLabelText('Date of birth'), 'submitEditing');
  await screen.findByText('ada');
});

test('a step that the line has lost goes on by itself once that is back', async () => {
  const backEnd = startBackEnd();
  let isCut = false;
  // Looks at `isCut` on each call, so one back end can lose and regain its connection within the
  // test.
  const fetch: typeof globalThis.fetch = (...request) =>
    isCut ? Promise.reject(new TypeError('Failed to fetch')) : backEnd.fetch(...request);
  await open({ ...backEnd, send: makeMemberSend({ fetch }) });
  await write({ 'Member ID': 'KX1001', 'Date of birth': '04/12/1988' });
  isCut = true;
  await tap('Next');
  await screen.findByText(/You seem to be offline/);
  isCut = false;
  // Nothing is tapped after this, so the user id can only come from the request that `useStep`
  // sends again by itself.
  await act(() => noteReach(null));
  await screen.findByText('ada');
});
