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

test('whoever knows somebody’s number and birthday learns no other number', () => {
  expect(checkMember(asking('hope'), emil).data).toEqual([emil]);
});

test('guesses at a birthday lock whoever makes them, and nobody else', () => {
  for (let tries = 0; tries < 5; tries++) guess('ada');
  expect([minutesLockedOut(asking('ada')), minutesLockedOut(asking('hope'))]).toEqual([15, 0]);
  expect(checkMember(asking('ada'), emil)).toEqual(guess('ada'));
});
