import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { openApp, pageIs } from '@/app/appForTest';
import { RootContainer } from '@/app/RootContainer';
import { startPress } from '@/app/signedInForTest';
import { login } from '@/session/login';
import { keepContact } from '../../../../sandbox/account/books';
import { isPassword, memberOf } from '../../../../sandbox/members/accounts';
import { members } from '../../../../sandbox/members/members';
import { orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { postOf } from '../../../../sandbox/post/post';
import { chooseCredentials, chooseQuestions, PASSWORD, startAfresh, tap, write } from '../entranceForTest';
import { registration } from '../state';

beforeEach(startAfresh);
afterEach(() => jest.useRealTimers());

const NIA = {
  'Member ID': 'KX1009',
  'First name': 'Nia',
  'Last name': 'Sample',
  'Date of birth': '02/03/1990',
  'ZIP code': '90012',
};

const goBack = async () => startPress(await screen.findByLabelText('Back'));
const valueIn = async (label: string) => (await screen.findByLabelText(label)).props.value;

async function begin(root?: ReactElement) {
  const app = await openApp(root);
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
}

test('whoever gets no answer after "Create account" looks again, and signs in with what they chose', async () => {
  const { store } = await begin();
  await proveWhoTheyAre();
  await chooseCredentials('nia.sample');
  orderMisbehaviour({ operation: 'postSecurityHints', done: true, status: 504, once: true });
  await chooseQuestions();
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

test('the way back keeps what was typed, but no password, and asks once they have proven who they are', async () => {
  await begin();
  await proveWhoTheyAre();
  await chooseCredentials('nia.sample');
  await screen.findByText('For the day you forget your password');
  await goBack();
  expect([await valueIn('User ID'), await valueIn('Password')]).toEqual(['nia.sample', '']);
  await goBack();
  await tap('Yes');
  await pageIs('login');
});

test('whom the plan can’t email gets a code by letter, and nowhere else', async () => {
  const nia = members.find(({ memberNumber }) => memberNumber === 'KX1009');
  if (nia) keepContact(nia, { type: 'email', value: '', verified: false });
  await begin();
  await write(NIA);
  await tap('Next');
  await tap('Send me a letter');
  expect(screen.queryByLabelText('Email address')).toBeNull();
  await screen.findByText(/We’re mailing your code/);
  await tap('I have a code');
  await write({ '6-digit code': '123456' });
  await chooseCredentials('nia.sample');
  await chooseQuestions();
  await screen.findByText('Your account is ready');
  expect(postOf({ memberNumber: 'KX1009' }).map(({ way, title }) => `${way}: ${title}`)).toEqual([
    'letter: Your account is ready',
    'letter: A code for your new account',
  ]);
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

test('a phone that somebody has put away in the middle keeps nothing, and says so', async () => {
  jest.useFakeTimers();
  const { store } = await begin(<RootContainer />);
  await write(NIA);
  for (const _time of ['first', 'second']) {
    await act(() => jest.advanceTimersByTimeAsync(29 * 60_000));
    await tap('I’m still here');
    // The app looks every second whether somebody is there.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(await valueIn('Member ID')).toBe('KX1009');
  }
  await act(() => jest.advanceTimersByTimeAsync(29 * 60_000));
  await act(() => jest.advanceTimersByTimeAsync(2 * 60_000));
  expect(screen.getByText('We cleared the page')).toBeOnTheScreen();
  await pageIs('login');
  expect(registration.read(store.getState())).toEqual(registration.initialState);
});

test('after too many wrong guesses the page says until when, and whom to call', async () => {
  await begin();
  await write({ ...NIA, 'First name': 'Mia' });
  for (let tries = 1; tries < 5; tries++) {
    await tap('Next');
    await screen.findByText('We did not find you');
  }
  await tap('Next');
  await screen.findByText('Too many tries');
  expect(screen.getByText(/try again at \d+:\d\d.*1-800-555-0100/)).toBeOnTheScreen();
});
