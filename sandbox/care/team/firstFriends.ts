/*
 * Supplies the helpers that each member's list starts with. firstFriends picks a member's
 * function, which builds the entries through person, and person asks reachOf for email and phone.
 * Entries in KNOWN belong to people with accounts, and personBehind in the invitations falls back
 * on that link.
 */
import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeamRecords';
import { emailOf, emailOfPerson, phoneOf } from '../../account/books';
import { type DemoMember, members } from '../../members/members';

/** Entries for people whom the plan knows, by the ID of the entry, because their addresses may change. */
const KNOWN: Readonly<Record<string, string>> = { F102: 'gus', F201: 'fay', F304: 'walter' };

/** The person behind an entry from the beginning. */
export const firstFriendBehind = (id = '') => members.find(({ userId }) => userId === KNOWN[id]);

/**
 * Somebody with an account is reached as their account says, so that both agree. For others, the
 * phone number is made from the ID: F303 gives the 3 after its letter and the 03 at its end, so
 * IDs must keep this form.
 */
function reachOf(id: string, firstName: string, lastName: string) {
  const known = firstFriendBehind(id);
  return known
    ? { email: emailOf(known), phoneNum: phoneOf(known) }
    : {
        email: emailOfPerson({ firstName, lastName }),
        phoneNum: `30${id.charAt(1)}55501${id.slice(-2)}`,
      };
}

/**
 * Starts from an accepted, active helper. The rest is spread last, so it can replace these values,
 * as for Paula, who is still pending.
 */
const person = (
  id: string,
  firstName: string,
  lastName: string,
  rest: FriendsAndFamilyMember,
): FriendsAndFamilyMember => ({
  id,
  firstName,
  lastName,
  ...reachOf(id, firstName, lastName),
  role: 'DEL',
  status: 'Active',
  inviteStatus: 'Accepted',
  inviteExpired: false,
  emergencyContact: 'N',
  ...rest,
});

/**
 * Functions, so that each call makes new objects.
 */
const FRIENDS: Readonly<Record<string, () => FriendsAndFamilyMember[]>> = {
  ada: () => [
    person('F101', 'Ben', 'Sample', { relationship: 'spouse', privacySettings: 'view' }),
    // He is her legal representative.
    person('F102', 'Gus', 'Sample', { relationship: 'parent', privacySettings: 'edit' }),
  ],
  bea: () => [
    person('F201', 'Fay', 'Sample', {
      relationship: 'daughter',
      privacySettings: 'view',
      emergencyContact: 'Y',
    }),
  ],
  // Has every state of an invitation. Helpers with his plan open see only the two accepted
  // entries.
  carl: () => [
    person('F301', 'Greta', 'Sample', {
      relationship: 'daughter',
      privacySettings: 'edit',
      emergencyContact: 'Y',
    }),
    person('F302', 'Oscar', 'Lindgren', { relationship: 'friend', privacySettings: 'edit' }),
    person('F303', 'Paula', 'Lindgren', {
      relationship: 'friend',
      privacySettings: 'view',
      status: 'Pending',
      inviteStatus: 'Pending',
      daysRemaining: 12,
    }),
    person('F304', 'Walter', 'Sample', {
      relationship: 'brother',
      privacySettings: 'view',
      status: 'Expired',
      inviteStatus: 'Expired',
      inviteExpired: true,
      daysRemaining: 0,
    }),
  ],
  emil: () => [
    person('F501', 'Flora', 'Sample', {
      relationship: 'spouse',
      privacySettings: 'view',
      emergencyContact: 'Y',
    }),
  ],
};

/** The people with whom a member shares their plans when the sandbox starts. */
export const firstFriends = ({ userId }: DemoMember) => FRIENDS[userId]?.() ?? [];
