import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';

const isExpired = ({ status, inviteExpired }: FriendsAndFamilyMember) =>
  inviteExpired === true || status === 'Expired';

/** Who was asked to see the plan, and has not answered. */
export const isOpenInvitation = (friend: FriendsAndFamilyMember) =>
  isExpired(friend) || friend.status === 'Pending';

interface InvitationWords {
  /** With "[days]". */
  pending: string;
  invited: string;
  expired: string;
}

/** How an invitation stands; nothing once it was accepted. */
export function invitationState(friend: FriendsAndFamilyMember, words: InvitationWords) {
  if (!isOpenInvitation(friend)) return undefined;
  if (isExpired(friend)) return words.expired;
  const { daysRemaining } = friend;
  return daysRemaining ? words.pending.replace('[days]', String(daysRemaining)) : words.invited;
}
