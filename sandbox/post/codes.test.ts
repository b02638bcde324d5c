/** @jest-environment node */
import { emailOf, homeLine, keepContact, oneAddress } from '../account/books';
import { giveUp } from '../entrance/givenUp';
import { type DemoMember, members } from '../members/members';
import { forgetAll } from '../memory';
import { checkCode, minutesToNextCode, sendCode } from './codes';
import { sendWarning } from './news';
import { postOf, sendTo } from './post';
import { countTry, minutesLocked } from './tries';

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

test.each([email, letter])('wrong codes keep nobody out: the next by $way is too long to guess', place => {
  const check = (code: string) => checkCode(nia, code, place);
  sendCode(nia, place);
  for (let tries = 0; tries < 5; tries++) expect(check('000000')).toBe('wrong');
  expect(check('123456')).toBe('expired');

  sendCode(nia, place);
  expect(postOf(nia)[0]?.text).toMatch(/two parts.*: first 123456, then 123456$/);
  for (let tries = 0; tries < 100; tries++) expect(check('123456000000')).toBe('wrong');
  // It doesn't show whether the first part is right.
  expect(check('000000')).toBe(check('123456'));
  expect(check('123456123456')).toBe('right');
  sendCode(nia, place);
  expect(check('123456')).toBe('right');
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

test('who guesses each day has five tries a month, also with codes to an address of their own', () => {
  const own = { ...email, to: 'thief@example.net' };
  const guess = () => {
    jest.advanceTimersByTime(24 * 60 * 60_000);
    sendCode(nia, own);
    for (const code of ['123456', '123456123456']) checkCode(nia, code, own);
    sendCode(nia, email);
    return checkCode(nia, '000000', email);
  };
  const answers = Array.from({ length: 60 }, guess);
  expect(answers.filter(answer => answer === 'wrong')).toHaveLength(10);
});

test('nobody gets code after code, but the last one counts until the next', () => {
  for (let sent = 0; sent < 5; sent++) {
    expect(minutesToNextCode(nia, 'register')).toBe(0);
    sendCode(nia, email);
  }
  expect(minutesToNextCode(nia, 'register')).toBeGreaterThan(0);
  // Strangers can ask for these codes, but the member can still confirm a new address.
  expect(minutesToNextCode(nia, 'contact')).toBe(0);
  jest.advanceTimersByTime(minutesToNextCode(nia, 'register') * 60_000 - 1);
  expect(checkCode(nia, '123456123456', email)).toBe('right');
  expect(minutesToNextCode(nia, 'register')).toBe(0);
});
