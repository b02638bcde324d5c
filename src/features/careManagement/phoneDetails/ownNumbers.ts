import { readPhone } from '@/components/form/person/read';
import type { MemberPhone } from '@/services/member/careManagement';

interface OwnNumber {
  /** Ten digits. */
  number: string;
  kind: MemberPhone['telephoneTypeCode'];
}

/** The member's phone numbers that the plan has on file, without duplicates and invalid ones. */
export function ownNumbers(phones: readonly MemberPhone[]): OwnNumber[] {
  const numbers = new Map<string, OwnNumber>();
  for (const { fullNumber, telephoneTypeCode: kind } of phones) {
    const number = readPhone(fullNumber);
    if (number && !numbers.has(number)) numbers.set(number, { number, kind });
  }
  return [...numbers.values()];
}
