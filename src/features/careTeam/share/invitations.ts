import { startOfDay } from 'date-fns/startOfDay';
import { readDate } from '@/format/readDate';
import { clockIn, PLAN_ZONE } from '@/format/zones';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { fill, type With } from '@/texts/fill';

export const isExpired = ({ status, inviteExpired }: FriendsAndFamilyMember) =>
  inviteExpired === true || status === 'Expired';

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

/** Whether somebody's last day as a helper has passed, where the plan is. */
export function hasPassed(lastDay?: string | null) {
  const day = readDate(lastDay ?? '');
  return day !== undefined && day < startOfDay(clockIn(PLAN_ZONE));
}
