import type { CheckedMember, MemberCheck } from '../../src/services/member/chat';
import { isoDay } from '../members/days';
import { members } from '../members/members';
import { Memory } from '../memory';
import { countTry, minutesLocked } from '../post/tries';
import type { Asking } from './speech';

export interface GuestPayData {
  contractId?: string;
  dateOfBirth?: string;
}

const named = (number: string) => members.find(({ memberNumber }) => memberNumber === number.toUpperCase());

/** Guesses count for the member who makes them, or one birthday could be tried with every number. */
const guessesOf = ({ member }: Pick<Asking, 'member'>) => ({
  memberNumber: `guesses of ${member.memberNumber}`,
});

/** Counts a wrong birthday or bill number. Right answers don't reset the count. */
export const countGuess = (asking: Pick<Asking, 'member'>) => countTry(guessesOf(asking), false);

/** For how many minutes this member can't pay for others. */
export const minutesLockedOut = (asking: Pick<Asking, 'member'>) => minutesLocked(guessesOf(asking));

/** Anybody who knows a member's number and birthday may pay for them. */
export function checkMember(asking: Pick<Asking, 'member'>, check: MemberCheck): CheckedMember {
  const { contractId, dateOfBirth } = check;
  const member = named(contractId);
  const isLocked = minutesLockedOut(asking) > 0;
  const isRight = member?.plans[0] !== undefined && isoDay(member.birthDate) === dateOfBirth;
  if (!isRight) countGuess(asking);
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
