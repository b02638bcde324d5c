/** @jest-environment node */
import { emailOf, homeLine, keepContact, oneAddress } from '../account/books';
import { giveUp } from '../entrance/givenUp';
import { type DemoMember, members } from '../members/members';
import { forgetAll } from '../memory';
import { checkCode, minutesToNextCode, sendCode } from './codes';
import { sendWarning } from './news';
import { postOf, sendTo } from './post';
import { countTry, minutesLocked, proofOf } from './tries';

const named = (userId: string) => members.find(member => member.userId === userId) as DemoMember;
const nia = named('nia');
const email = { way: 'email', to: emailOf(nia), purpose: 'register' } as const;
const letter = { way: 'letter', to: homeLine(nia), purpose: 'register' } as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  forgetAll();
});

test('a code that was sent counts once, for whoever got it, and for a while', () => {
  expect(checkCode(nia, '123456', email)).toBe('expired');
  sendCode(nia, email);
  expect(postOf(nia)).toMatchObject([
    { way: 'email', to: emailOf(nia), title: 'A code for your new account' },
  ]);
  // A locked phone shows the beginning to everybody.
  expect(postOf(nia)[0]?.text).toMatch(/^.{120,}: 123456$/);
  expect(checkCode(named('ada'), '123456', email)).toBe('expired');
  expect(checkCode(nia, '123456', { ...email, to: 'new@example.com' })).toBe('expired');
  // A code that confirms an address doesn't work for a new password.
  expect(checkCode(nia, '123456', { ...email, purpose: 'password' })).toBe('expired');
  expect(checkCode(nia, '654321', email)).toBe('wrong');
  expect(checkCode(nia, '123456', email)).toBe('right');
  expect(checkCode(nia, '123456', email)).toBe('expired');

  sendCode(nia, email);
  sendCode(nia, letter);
  jest.advanceTimersByTime(16 * 60_000);
  expect(checkCode(nia, '123456', email)).toBe('expired');
  expect(checkCode(nia, '123456', letter)).toBe('right');
});

test('an email has one title and one receiver, whatever somebody typed', () => {
  sendTo(nia, { way: 'email', title: 'You invited Ann\r\nBcc: all@example.com', text: '' });
  expect(postOf(nia)[0]?.title).toBe('You invited Ann Bcc: all@example.com');
  expect(() => oneAddress('hope@example.net, ada@example.com')).toThrow();
});

test('a mailbox that a member has left hears that something happened, but no names and amounts', () => {
  const change = () => keepContact(nia, { type: 'email', value: 'new@example.com', verified: true });
  const before = emailOf(nia);
  giveUp(nia, 'email', () => emailOf(nia), change);
  sendWarning(nia, 'helperAccepted', 'Gus Sample');
  sendWarning(nia, 'receipt', '$12.50');
  const titlesAt = (address: string) => postOf(nia).flatMap(({ to, title }) => (to === address ? title : []));
  expect(titlesAt('new@example.com')).toEqual([
    'A payment of $12.50 has arrived',
    'Gus Sample can now see your plan',
  ]);
  expect(titlesAt(before)).toEqual(['A payment has arrived', 'Somebody can now see your plan']);
});

test('five wrong codes lock that person and nobody else, and a new code opens nothing', () => {
  for (const member of [nia, named('ada')]) sendCode(member, email);
  const results = Array.from({ length: 5 }, () => checkCode(nia, '000000', email));
  expect(results).toEqual(['wrong', 'wrong', 'wrong', 'wrong', 'locked']);
  sendCode(nia, email);
  expect(checkCode(nia, '123456', email)).toBe('locked');
  expect(checkCode(named('ada'), '123456', email)).toBe('right');

  jest.advanceTimersByTime(minutesLocked(proofOf(nia)) * 60_000);
  sendCode(nia, email);
  expect(checkCode(nia, '123456', email)).toBe('right');
});

test('five wrong answers end a code in a letter, too, which would outlive many locks', () => {
  sendCode(nia, letter);
  for (let tries = 0; tries < 5; tries++) checkCode(nia, '000000', letter);
  jest.advanceTimersByTime(minutesLocked(proofOf(nia)) * 60_000);
  expect(checkCode(nia, '123456', letter)).toBe('expired');
});

test('one who mistypes each day locks nobody else out of a network that they share', () => {
  const network = { memberNumber: 'network', most: 3 };
  const mistype = (hours: number) => {
    jest.advanceTimersByTime(hours * 60 * 60_000);
    countTry(network, false);
    return minutesLocked(network);
  };
  expect([13, 13, 13, 13, 2].map(mistype)).toEqual([0, 0, 0, 0, 15]);
  expect([1, 1, 1].map(mistype)).toEqual([0, 0, 30]);
});

test('who guesses for weeks, with a new code each day, finds none', () => {
  const DAY = 24 * 60 * 60_000;
  const next = (code: string) => {
    jest.advanceTimersByTime(1.1 * DAY);
    sendCode(nia, email);
    return checkCode(nia, code, email);
  };
  for (let tries = 1; tries < 20; tries++) expect(next('000000')).toBe('wrong');
  expect([next('000000'), next('123456')]).toEqual(['locked', 'locked']);
  jest.advanceTimersByTime(30 * DAY);
  expect(next('123456')).toBe('right');
});

test('who proves an address of their own gets no more guesses, and each lock is longer', () => {
  const own = { ...email, to: 'thief@example.net' };
  const guess = () => {
    sendCode(nia, own);
    expect(checkCode(nia, '123456', own)).not.toBe('wrong');
    sendCode(nia, email);
    return checkCode(nia, '000000', email);
  };
  const guessed = () => Array.from({ length: 5 }, guess).at(-1);
  expect(guessed()).toBe('locked');
  const first = minutesLocked(proofOf(nia));
  jest.advanceTimersByTime(first * 60_000);
  expect(guessed()).toBe('locked');
  expect(minutesLocked(proofOf(nia))).toBe(2 * first);
});

test('nobody gets code after code, but the last one still counts', () => {
  for (let sent = 0; sent < 5; sent++) {
    expect(minutesToNextCode(nia, 'register')).toBe(0);
    sendCode(nia, email);
  }
  expect(minutesToNextCode(nia, 'register')).toBeGreaterThan(0);
  expect(checkCode(nia, '123456', email)).toBe('right');
  expect(minutesToNextCode(nia, 'register')).toBe(0);
});
