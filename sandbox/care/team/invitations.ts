import { createHmac, randomBytes } from 'node:crypto';
import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeamRecords';
import type { Delegation } from '../../../src/services/member/session';
import { emailOf, isReachedAt, memberAt } from '../../account/books';
import { userIdOf } from '../../members/accounts';
import { day } from '../../members/days';
import { type DemoMember, members } from '../../members/members';
import { changeRight, delegationsOf, giveRight, hasHelped } from '../../members/openPlan';
import { type Memory, memoryOf } from '../../memory';
import { sendNews, sendWarning } from '../../post/news';
import { circleOf } from './careTeams';

const partyOf = ({ memberNumber }: DemoMember) => memberNumber.replace('KX', 'P');

interface Invitation {
  from: Delegation;
  lastDay: string;
}

/** For so many days somebody may accept it. */
export const DAYS_TO_ACCEPT = 30;

const sentTo = (memory: Memory) => memory.get('invitations', (): Invitation[] => []);

/** Members of the plan whom somebody invited see it when they sign in next. */
export const invitationsIn = (memory: Memory) =>
  sentTo(memory).flatMap(({ from, lastDay }) => (lastDay < day() ? [] : [from]));

/** Whether somebody helps a member today; with `least`, whether they may also change something. */
export const actsFor = (helper: DemoMember, member: DemoMember, least: 'view' | 'edit' = 'view') =>
  delegationsOf({ member: helper, memory: memoryOf(helper) }).some(
    ({ plan, access }) =>
      plan?.contract.partyId === partyOf(member) && (least === 'view' || access === 'edit'),
  );

const key = randomBytes(32);

/** Stands in the invitation of a caregiver who has no account yet. Who never read it can't guess it. */
export const welcomeIdOf = ({ memberNumber }: DemoMember) =>
  createHmac('sha256', key).update(memberNumber).digest('hex').slice(0, 10).toUpperCase();

/** Who is behind the entries of a member's list, by their ids: an address may pass to somebody else. */
const friendsOf = (member: DemoMember) =>
  memoryOf(member).get('friends', () => new Map<string | undefined, DemoMember>());

const nameOf = ({ firstName, lastName }: FriendsAndFamilyMember) => `${firstName} ${lastName}`;

/** Somebody may do it on a phone that lay open, also for themselves: the member hears of each. */
export function invite(from: DemoMember, friend: FriendsAndFamilyMember) {
  sendWarning(from, 'helperInvited', nameOf(friend));
  const invited = friendsOf(from).get(friend.id) ?? memberAt(friend.email);
  if (!invited || invited === from) return;
  friendsOf(from).set(friend.id, invited);
  if (actsFor(invited, from)) return;
  if (userIdOf(invited)) sendNews(invited, 'invitation', `${from.firstName} Sample`);
  else sendNews(invited, 'firstInvitation', welcomeIdOf(invited));
  // A newer one takes the place of the one before.
  forgetInvitation(invited, from);
  sentTo(memoryOf(invited)).push({
    from: {
      partyId: partyOf(from),
      firstName: from.firstName,
      lastName: 'Sample',
      emailAddress: emailOf(from),
      pendingInvitation: true,
    },
    lastDay: day({ days: DAYS_TO_ACCEPT }),
  });
}

/** Whom an entry means, also once they have another address: they would stay after they were removed. */
const personBehind = (from: DemoMember, { id, email }: FriendsAndFamilyMember) =>
  friendsOf(from).get(id) ??
  members.find(
    member =>
      isReachedAt(member, email) &&
      (hasHelped(member, from) || sentTo(memoryOf(member)).some(sent => sent.from.partyId === partyOf(from))),
  );

/** Changes what somebody who has accepted may do, and until when: also once that day is over. */
export function changeAccess(
  from: DemoMember,
  friend: FriendsAndFamilyMember | undefined,
  access: 'view' | 'edit',
  lastDay?: string | null,
) {
  const helper = friend?.inviteStatus === 'Accepted' && personBehind(from, friend);
  if (!helper) return;
  changeRight(helper, from, access, lastDay);
  const isSameDay = lastDay === undefined || (lastDay ?? undefined) === friend.expirationDate;
  if (access !== friend.privacySettings || !isSameDay) sendWarning(from, 'helperChanged', nameOf(friend));
}

function forgetInvitation(invited: DemoMember, from: DemoMember) {
  const memory = memoryOf(invited);
  memory.set(
    'invitations',
    sentTo(memory).filter(invitation => invitation.from.partyId !== partyOf(from)),
  );
}

/** Ends what somebody may do for a member, or what they were asked to do. Who was asked twice leaves the list as a whole. */
export function takeBack(
  from: DemoMember,
  friend: FriendsAndFamilyMember,
  friends: readonly FriendsAndFamilyMember[],
) {
  const invited = personBehind(from, friend);
  const others = friends.filter(
    other => other !== friend && !(invited && personBehind(from, other) === invited),
  );
  if (!invited) return others;
  if (actsFor(invited, from)) changeRight(invited, from, 'none');
  forgetInvitation(invited, from);
  return others;
}

/** Whether this person has asked for help, or is helped already: the answer to a yes may have been lost. */
export function hasAsked(invitingPartyId: string, helper: DemoMember) {
  const member = members.find(other => partyOf(other) === invitingPartyId);
  if (member && actsFor(helper, member)) return true;
  const told = (helper.actsFor ?? []).map(({ person }) => person);
  return [...told, ...invitationsIn(memoryOf(helper))].some(({ partyId }) => partyId === invitingPartyId);
}

const accepted: FriendsAndFamilyMember = {
  status: 'Active',
  inviteStatus: 'Accepted',
  inviteExpired: false,
  daysRemaining: undefined,
};

/** From now on they act for whoever sent the invitation, who hears of it. False for people the plan only tells of. */
export function acceptInvitation(invited: DemoMember, invitingPartyId: string) {
  const member = members.find(other => partyOf(other) === invitingPartyId);
  if (!member) return false;
  // The answer to their yes was lost.
  if (actsFor(invited, member)) return true;
  const circle = circleOf(member);
  const isThem = (friend: FriendsAndFamilyMember) => personBehind(member, friend) === invited;
  // Whoever was asked twice may do what the later invitation says.
  const latest = circle.friends.findLast(isThem);
  const { privacySettings = 'view', expirationDate } = latest ?? {};
  giveRight(invited, member, privacySettings, expirationDate);
  forgetInvitation(invited, member);
  circle.friends = circle.friends.flatMap(friend => {
    if (!isThem(friend)) return friend;
    return friend === latest ? { ...friend, ...accepted } : [];
  });
  return true;
}
