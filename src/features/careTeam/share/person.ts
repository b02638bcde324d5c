import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';

/** A person who can see the member's plan, in the format for forms. */
export interface Person {
  firstName: string;
  lastName: string;
  email: string;
  phoneNum: string;
  relationship: string;
}

/** The form's initial values, which are empty for a new person. The relationship is spelt as in the form's list. */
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
