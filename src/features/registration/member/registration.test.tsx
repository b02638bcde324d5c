import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp, pageIs } from '@/app/appForTest';
import { login } from '@/session/login';
import { isPassword, memberOf } from '../../../../sandbox/members/accounts';
import { forgetAll } from '../../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { registration } from '../state';

jest.setTimeout(60_000);
beforeEach(() => {
  forgetAll();
  behaveWell();
});

const NIA = {
  'Member ID': 'KX1009',
  'First name': 'Nia',
  'Last name': 'Sample',
  'Date of birth': '02/03/1990',
  'ZIP code': '90012',
};
const PASSWORD = 'Sunflower7';

const write = async (fields: Record<string, string>) => {
  for (const [label, text] of Object.entries(fields)) {
    const field = await screen.findByLabelText(label);
    fireEvent.changeText(field, text);
  }
};
// Without waiting for what the press starts.
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));
const tap = async (text: string) => press(await screen.findByText(text));
const goBack = async () => press(await screen.findByLabelText('Back'));
const valueIn = async (label: string) => (await screen.findByLabelText(label)).props.value;

async function begin() {
  const app = openApp();
  await tap('Create an account');
  await tap('For me, a member');
  await screen.findByText('Who are you?');
  return app;
}

async function proveWhoTheyAre() {
  await write(NIA);
  await tap('Next');
  await tap('Send the code');
  await write({ '6-digit code': '123456' });
  await screen.findByText('Choose how you sign in', undefined, { timeout: 5000 });
}

async function chooseCredentials() {
  await write({ 'User ID': 'nia.sample', Password: PASSWORD, 'Type the password again': PASSWORD });
  await tap('Next');
  await screen.findByText('For the day you forget your password');
}

async function chooseQuestions() {
  for (const [index, answer] of ['Momo', 'Linden', 'Baker'].entries()) {
    await press(screen.getByLabelText(`Question ${index + 1}, Choose a question`));
    await press(screen.getAllByRole('radio')[index] as never);
    fireEvent.changeText(screen.getAllByLabelText('Your answer')[index] as never, answer);
  }
}

test('whoever gets no answer after "Create account" looks again, and signs in with what they chose', async () => {
  const { store } = await begin();
  await proveWhoTheyAre();
  await chooseCredentials();
  await chooseQuestions();

  orderMisbehaviour({ operation: 'postSecurityHints', done: true, status: 504, once: true });
  await tap('Create account');
  await screen.findByText('We got no answer');
  await tap('Look again');
  await screen.findByText('Your account is ready');
  expect(JSON.stringify(store.getState())).not.toContain(PASSWORD);

  await tap('Go to sign-in');
  await pageIs('login');
  await waitFor(() => expect(login.read(store.getState()).username).toBe('nia.sample'));
  const member = memberOf('nia.sample');
  expect(member && isPassword(member, PASSWORD)).toBe(true);
});

test('the way back keeps what was typed, but no password', async () => {
  await begin();
  await proveWhoTheyAre();
  await chooseCredentials();
  await goBack();
  expect([await valueIn('User ID'), await valueIn('Password')]).toEqual(['nia.sample', '']);
  await goBack();
  expect(await valueIn('Email address')).toBe('nia@example.com');
  // The code has proven this address already.
  await tap('Next');
  await screen.findByText('Choose how you sign in');
  await goBack();
  await goBack();
  expect(await valueIn('Member ID')).toBe('KX1009');
});

test('nothing of one person is left for the next, on the screen, in the store or on the device', async () => {
  const { store, hold } = await begin();
  await write(NIA);
  const answer = hold('POST /registration/identifications/member');
  await tap('Next');
  await goBack();
  await tap('Yes');
  await pageIs('login');
  expect(registration.read(store.getState())).toEqual(registration.initialState);

  await tap('Create an account');
  await tap('For me, a member');
  await act(async () => answer());
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(screen.getByText('Who are you?')).toBeOnTheScreen();
  expect(await valueIn('Member ID')).toBe('');
  expect(registration.read(store.getState()).token).toBeNull();
  const kept = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify(kept)).not.toMatch(/KX1009|Nia|1990/);
});
