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

/** Whoever they name: one birthday could be tried with each number. Right ones give no more guesses. */
const guessesOf = ({ member }: Pick<Asking, 'member'>) => ({
  memberNumber: `guesses of ${member.memberNumber}`,
});

/** A wrong one, be it a birthday or the number of a bill. */
export const countGuess = (asking: Pick<Asking, 'member'>) => countTry(guessesOf(asking), false);

/** For how many minutes this member can't say whom they pay for: a birthday is soon found by trying. */
export const minutesLockedOut = (asking: Pick<Asking, 'member'>) => minutesLocked(guessesOf(asking));

/** Whoever knows number and birthday may pay. */
export function checkMember(asking: Pick<Asking, 'member'>, check: MemberCheck): CheckedMember {
  const { contractId, dateOfBirth } = check;
  const member = named(contractId);
  const [plan] = member?.plans ?? [];
  const isLocked = minutesLockedOut(asking) > 0;
  const isRight = plan !== undefined && isoDay(member?.birthDate ?? '') === dateOfBirth;
  if (!isLocked && !isRight) countGuess(asking);
  if (isLocked || !isRight)
    return { validation: 'failed', statusCode: 'MBR404', errMessage: 'No such member' };
  return { data: [{ customerId: plan.contract.cipid ?? '', contractId, dateOfBirth }], isSpouse: false };
}

/**
 * The member whose premium somebody else pays: their own one, whichever plan they have open. The conversation asks for
 * number and birthday again: others may ask too.
 */
export function guestNamed(asking: Asking, { contractId = '', dateOfBirth = '' }: GuestPayData) {
  // First of all: a wrong guess counts also where nobody has this number.
  const { data } = checkMember(asking, { contractId, dateOfBirth });
  const member = named(contractId);
  return data && member && { member, memory: new Memory() };
}
