/** @jest-environment node */
import type { Context } from 'hono';
import { attemptOf, openAttempt, prove } from '../entrance/attempts';
import { chooseCredentials, memberOf } from '../members/accounts';
import { forgetAll } from '../memory';
import { letIn } from './letIn';

const PASSWORD = 'Sunflower7';
const HOUR = 60 * 60_000;

const enter = (remoteAddress: string, password: string) =>
  letIn({ env: { incoming: { socket: { remoteAddress } } } } as Context, 'ada', password);

beforeEach(() => {
  jest.useFakeTimers();
  const ada = memberOf('ada');
  if (ada) chooseCredentials(ada, 'ada', PASSWORD);
  expect(enter('home', PASSWORD)).toEqual({ accountId: 'ada' });
});
afterEach(() => {
  jest.useRealTimers();
  forgetAll();
});

const guess = (address: string) => Array.from({ length: 5 }, () => enter(address, 'guessed')).at(-1);

test('strangers who guess passwords lock themselves out, but not the member at home', () => {
  const locked = { error: 'locked', minutes: 15 };
  expect(guess('elsewhere')).toEqual(locked);
  expect(enter('home', PASSWORD)).toEqual({ accountId: 'ada' });
  expect(enter('elsewhere', PASSWORD)).toEqual(locked);
  // They read the same where she has signed in, or they could find out where she lives.
  expect(enter('home', 'guessed')).toEqual(locked);
  guess('home');
  expect(enter('home', PASSWORD)).toMatchObject({ error: 'locked' });
});

test('whoever also guesses from another network has no more tries than from home, except for the first', () => {
  const triesFrom = (...addresses: string[]) => {
    const end = Date.now() + 48 * HOUR;
    let tries = 0;
    while (Date.now() < end) {
      const waits = addresses.map(address => {
        let answer = enter(address, 'guessed');
        for (; 'error' in answer && answer.error === 'wrong'; tries++) answer = enter(address, 'guessed');
        return ('minutes' in answer && answer.minutes) || 0;
      });
      jest.advanceTimersByTime(Math.min(...waits) * 60_000);
    }
    return tries;
  };
  const atHome = triesFrom('home');
  jest.advanceTimersByTime(48 * HOUR);
  expect(enter('home', PASSWORD)).toEqual({ accountId: 'ada' });
  expect(triesFrom('elsewhere', 'home')).toBeLessThanOrEqual(atHome + 5);
});

test('no lock tells from which network the member signs in', () => {
  const answersAt = (address: string) => {
    jest.advanceTimersByTime(48 * HOUR);
    enter('home', PASSWORD);
    guess('in the street');
    return Array.from({ length: 12 }, () => enter(address, 'guessed'));
  };
  expect(answersAt('home')).toEqual(answersAt('elsewhere'));
});

test.each([
  ['for longer than 15 minutes', () => jest.advanceTimersByTime(HOUR / 4)],
  ['after they have signed in elsewhere', () => enter('home', PASSWORD)],
])('a page on which a member could choose a new password isn’t left open %s', (_when, pass) => {
  const member = memberOf('ada');
  const attempt = attemptOf(member && openAttempt(member, 'password'));
  const token = attempt && prove(attempt);
  expect(attemptOf(token)?.isProven).toBe(true);
  pass();
  expect(attemptOf(token)).toBeUndefined();
});
