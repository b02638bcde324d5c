/** @jest-environment node */
import { memberOf } from '../members/accounts';
import { forgetAll } from '../memory';
import { checkMember, minutesLockedOut } from './guests';

beforeEach(forgetAll);

function asking(userId: string) {
  const member = memberOf(userId);
  if (!member) throw new Error('Nobody is called so');
  return { member };
}
const emil = { contractId: 'KX1005', dateOfBirth: '1957-06-05' };
const guess = (userId: string) => checkMember(asking(userId), { ...emil, dateOfBirth: '1957-06-06' });
const minutesForFamily = () => minutesLockedOut(asking('hope'), emil.contractId);

test('whoever knows somebody’s number and birthday learns no other number', () => {
  expect(checkMember(asking('hope'), emil).data).toEqual([emil]);
});

test('several members don’t find a birthday by sharing the guesses', () => {
  for (const stranger of ['ada', 'bea', 'carl', 'dina', 'gus']) {
    expect(minutesForFamily()).toBe(0);
    for (let tries = 0; tries < 5; tries++) guess(stranger);
  }
  expect(minutesForFamily()).toBe(15);
  expect(checkMember(asking('hope'), emil)).toEqual(guess('hope'));
});

test('a single member who guesses all week hardly keeps the family from paying', () => {
  const clock = jest.spyOn(Date, 'now');
  const start = Date.now();
  let minutesLocked = 0;
  for (let minute = 0; minute < 7 * 24 * 60; minute++) {
    clock.mockReturnValue(start + minute * 60_000);
    for (let tries = 0; tries < 5; tries++) guess('ada');
    if (minutesForFamily()) minutesLocked += 1;
  }
  clock.mockRestore();
  expect(minutesLocked).toBeLessThanOrEqual(15);
});
