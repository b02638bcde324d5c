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

/** Apart from other wrong answers, which keep a member from their own account. */
const guess = ({ member }: Pick<Asking, 'member'>, number: string) => ({
  memberNumber: `${number.toUpperCase()}, paid by ${member.memberNumber}`,
});

/** For how many minutes this member can't say whom they pay for: a birthday is soon found by trying. */
export const minutesLockedOut = (asking: Pick<Asking, 'member'>, { contractId }: MemberCheck) =>
  minutesLocked(guess(asking, contractId));

/** Whoever knows number and birthday may pay. */
export function checkMember(asking: Pick<Asking, 'member'>, check: MemberCheck): CheckedMember {
  const { contractId, dateOfBirth } = check;
  const member = named(contractId);
  const [plan] = member?.plans ?? [];
  const isLocked = minutesLockedOut(asking, check) > 0;
  const isRight = member !== undefined && isoDay(member.birthDate) === dateOfBirth;
  if (!isLocked) countTry(guess(asking, contractId), isRight);
  if (isLocked || !isRight || !plan)
    return { validation: 'failed', statusCode: 'MBR404', errMessage: 'No such member' };
  return { data: [{ customerId: plan.contract.cipid ?? '', contractId, dateOfBirth }], isSpouse: false };
}

/**
 * The member whose premium somebody else pays: their own one, whichever plan they have open. The conversation asks for
 * number and birthday again: others may ask too.
 */
export function guestNamed(asking: Asking, { contractId = '', dateOfBirth = '' }: GuestPayData) {
  const member = named(contractId);
  return member && checkMember(asking, { contractId, dateOfBirth }).data && { member, memory: new Memory() };
}
