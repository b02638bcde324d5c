import type { CheckedMember, MemberCheck } from '../../src/services/member/chat';
import { isoDay } from '../members/days';
import { members } from '../members/members';
import { Memory } from '../memory';
import { countTry, minutesLocked, type Person } from '../post/tries';
import type { Asking } from './speech';

export interface GuestPayData {
  contractId?: string;
  dateOfBirth?: string;
}

const named = (number: string) => members.find(({ memberNumber }) => memberNumber === number.toUpperCase());

/**
 * Guesses count for the member who makes them, or one birthday could be tried with every number. They also count for the
 * number, or several members could share the guesses. That limit is higher, so that no single stranger can keep a
 * family from paying.
 */
const guessesOf = ({ member }: Pick<Asking, 'member'>, number: string): Person[] => [
  { memberNumber: `guesses of ${member.memberNumber}` },
  { memberNumber: `guesses about ${number.toUpperCase()}`, most: 25 },
];

/** Counts a wrong birthday or bill number. Right answers don't reset the count. */
export function countGuess(asking: Pick<Asking, 'member'>, number: string) {
  for (const guesses of guessesOf(asking, number)) countTry(guesses, false);
}

/** For how many minutes this member can't pay for that number, because birthdays can be found by trying. */
export const minutesLockedOut = (asking: Pick<Asking, 'member'>, number: string) =>
  Math.max(...guessesOf(asking, number).map(minutesLocked));

/** Anybody who knows a member's number and birthday may pay for them. */
export function checkMember(asking: Pick<Asking, 'member'>, check: MemberCheck): CheckedMember {
  const { contractId, dateOfBirth } = check;
  const member = named(contractId);
  const isLocked = minutesLockedOut(asking, contractId) > 0;
  const isRight = member?.plans[0] !== undefined && isoDay(member.birthDate) === dateOfBirth;
  if (!isLocked && !isRight) countGuess(asking, contractId);
  if (isLocked || !isRight)
    return { validation: 'failed', statusCode: 'MBR404', errMessage: 'No such member' };
  return { data: [{ contractId, dateOfBirth }], isSpouse: false };
}

/**
 * The member whose premium somebody else pays. The payment is for their own plan, whichever plan they have open. Number
 * and birthday are checked again here, because this request can come from anybody.
 */
export function guestNamed(asking: Asking, { contractId = '', dateOfBirth = '' }: GuestPayData) {
  // This comes first, so that wrong guesses also count if nobody has this number.
  const { data } = checkMember(asking, { contractId, dateOfBirth });
  const member = named(contractId);
  return data && member && { member, memory: new Memory() };
}
