/** @jest-environment node */
import { emailOf, homeLine, keepContact, oneAddress } from '../account/books';
import { giveUp } from '../entrance/givenUp';
import { type DemoMember, members } from '../members/members';
import { forgetAll } from '../memory';
import { checkCode, sendCode } from './codes';
import { sendWarning } from './news';
import { postOf, sendTo } from './post';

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
  expect(postOf(nia)[0]?.text).toMatch(/: 123456$/);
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

test('after five wrong codes the one that was sent counts again fifteen minutes later, if it came by letter', () => {
  const check = (code: string, place: typeof email | typeof letter) => checkCode(nia, code, place);
  sendCode(nia, email);
  sendCode(nia, letter);
  for (let tries = 1; tries < 5; tries++) expect(check('000000', email)).toBe('wrong');
  for (const code of ['000000', '123456']) expect(check(code, letter)).toEqual({ minutes: 15 });
  jest.advanceTimersByTime(15 * 60_000);
  expect([check('123456', email), check('123456', letter)]).toEqual(['expired', 'right']);
});
