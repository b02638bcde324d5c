import type { CheckedMember, MemberCheck } from '../../src/services/member/chat';
import { isoDay } from '../members/days';
import { members } from '../members/members';
import { memoryOf } from '../memory';

export interface GuestPayData {
  contractId?: string;
  dateOfBirth?: string;
}

const named = (number: string) => members.find(({ memberNumber }) => memberNumber === number.toUpperCase());

/** Whoever knows number and birthday may pay. */
export function checkMember({ contractId, dateOfBirth }: MemberCheck): CheckedMember {
  const member = named(contractId);
  const [plan] = member?.plans ?? [];
  if (!member || !plan || isoDay(member.birthDate) !== dateOfBirth)
    return { validation: 'failed', statusCode: 'MBR404', errMessage: 'No such member' };
  return { data: [{ customerId: plan.contract.cipid ?? '', contractId, dateOfBirth }], isSpouse: false };
}

/** The member whose premium somebody else pays. The conversation asks for number and birthday again: others may ask too. */
export function guestNamed({ contractId = '', dateOfBirth = '' }: GuestPayData) {
  const member = named(contractId);
  return member && checkMember({ contractId, dateOfBirth }).data && { member, memory: memoryOf(member) };
}
