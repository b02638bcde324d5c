/** @jest-environment node */
import { chooseCredentials, memberOf } from '../members/accounts';
import { forgetAll } from '../memory';
import { letIn } from './letIn';

const PASSWORD = 'Sunflower7';
const MINUTE = 60_000;

beforeEach(() => {
  jest.useFakeTimers();
  for (const userId of ['ada', 'bea']) {
    const member = memberOf(userId);
    if (member) chooseCredentials(member, userId, PASSWORD);
  }
});
afterEach(() => {
  jest.useRealTimers();
  forgetAll();
});

test('five wrong passwords lock an account for fifteen minutes, whatever is typed meanwhile', () => {
  const guess = () => letIn('ada', 'guessed');
  const lock = () => Array.from({ length: 5 }, guess).at(-1);
  for (const _time of ['first', 'second']) {
    expect(lock()).toEqual({ error: 'locked', minutes: 15 });
    expect(letIn('bea', PASSWORD)).toEqual({ accountId: 'bea' });
    jest.advanceTimersByTime(14 * MINUTE);
    lock();
    expect(letIn('ada', PASSWORD)).toEqual({ error: 'locked', minutes: 1 });
    jest.advanceTimersByTime(MINUTE);
  }
  expect(guess()).toEqual({ error: 'wrong' });
  expect(letIn('ada', PASSWORD)).toEqual({ accountId: 'ada' });
});
