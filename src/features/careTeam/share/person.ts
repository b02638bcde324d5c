import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';

/** Who sees the member's plan, as forms hold them. */
export interface Person {
  firstName: string;
  lastName: string;
  email: string;
  phoneNum: string;
  relationship: string;
}

/** Nobody yet, where nothing is known. The relation is written as the form's own list has it. */
export function personOf(relations: readonly string[], friend: FriendsAndFamilyMember = {}): Person {
  const relationship = friend.relationship ?? '';
  const isSame = (relation: string) => relation.toLowerCase() === relationship.toLowerCase();
  return {
    firstName: friend.firstName ?? '',
    lastName: friend.lastName ?? '',
    email: friend.email ?? '',
    phoneNum: friend.phoneNum ?? '',
    relationship: relations.find(isSame) ?? relationship,
  };
}
