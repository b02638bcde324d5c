import { isExpired } from '@/care/careTeam';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { fill, type With } from '@/texts/fill';

/** Whether a person has been invited, but hasn't accepted. */
export const isOpenInvitation = (friend: FriendsAndFamilyMember) =>
  isExpired(friend) || friend.status === 'Pending';

interface InvitationWords {
  pending: With<'days'>;
  invited: string;
  expired: string;
}

/** The state of an invitation. Undefined once it has been accepted. */
export function invitationState(friend: FriendsAndFamilyMember, words: InvitationWords) {
  if (!isOpenInvitation(friend)) return undefined;
  if (isExpired(friend)) return words.expired;
  const { daysRemaining } = friend;
  return daysRemaining ? fill(words.pending, { days: daysRemaining }) : words.invited;
}
