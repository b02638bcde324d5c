import { createHmac, randomBytes } from 'node:crypto';
import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeamRecords';
import type { Delegation } from '../../../src/services/member/session';
import { emailOf, memberAt } from '../../account/books';
import { refuse } from '../../answering';
import { isSame } from '../../entrance/isSame';
import { userIdOf } from '../../members/accounts';
import { day } from '../../members/days';
import { type DemoMember, members } from '../../members/members';
import { changeRight, delegationsOf, giveRight } from '../../members/openPlan';
import { type Memory, memoryOf } from '../../memory';
import { sendNews, sendWarning } from '../../post/news';
import { countTry, minutesLocked } from '../../post/tries';
import { circleOf } from './careTeams';
import { firstFriendBehind } from './firstFriends';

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

/** Whom a member has invited, by the ids of the entries on their list. */
const friendsOf = (member: DemoMember) =>
  memoryOf(member).get('friends', () => new Map<string | undefined, DemoMember>());

/** Where each was asked, also once the entry is gone. */
const addressesOf = (member: DemoMember) =>
  memoryOf(member).get('asked at', () => new Map<string | undefined, string | undefined>());

/** Whom an entry means, whatever address they have by now: it may have passed to somebody else. */
const personBehind = (from: DemoMember, { id }: FriendsAndFamilyMember) =>
  friendsOf(from).get(id) ?? firstFriendBehind(id);

const nameOf = ({ firstName, lastName }: FriendsAndFamilyMember) => `${firstName} ${lastName}`;

/** Somebody may do it on a phone that lay open, also for themselves: the member hears of each. */
export function invite(from: DemoMember, friend: FriendsAndFamilyMember) {
  sendWarning(from, 'helperInvited', nameOf(friend));
  addressesOf(from).set(friend.id, friend.email);
  const invited = personBehind(from, friend) ?? memberAt(friend.email);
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

/**
 * Ends what somebody may do for a member, or what they were asked to do. Who was asked twice leaves the list as a whole, also
 * by an entry that isn't there any more: another page may still show it.
 */
export function takeBack(
  from: DemoMember,
  friend: FriendsAndFamilyMember,
  friends: readonly FriendsAndFamilyMember[],
) {
  const invited = personBehind(from, friend);
  const isThem = (other: FriendsAndFamilyMember) => personBehind(from, other) === invited;
  const helps = invited !== undefined && actsFor(invited, from);
  // Before somebody has said yes, the list tells neither who reads mail at an address nor which two are one person's.
  const address = friend.email ?? addressesOf(from).get(friend.id) ?? '';
  const isAskedThere = ({ email, inviteStatus }: FriendsAndFamilyMember) =>
    inviteStatus !== 'Accepted' && isSame(address, email);
  const others = friends.filter(other => other !== friend && !(helps ? isThem : isAskedThere)(other));
  if (helps) {
    changeRight(invited, from, 'none');
    sendWarning(from, 'helperChanged', `${invited.firstName} Sample`);
  }
  const listed = new Set(others.map(other => personBehind(from, other)));
  for (const gone of friends) {
    const person = personBehind(from, gone);
    if (person && !listed.has(person)) forgetInvitation(person, from);
  }
  return others;
}

/** Whether this person has asked for help, or is helped already: the answer to a yes may have been lost. */
export function hasAsked(invitingPartyId: string, helper: DemoMember) {
  const member = members.find(other => partyOf(other) === invitingPartyId);
  if (member && actsFor(helper, member)) return true;
  const told = (helper.actsFor ?? []).map(({ person }) => person);
  return [...told, ...invitationsIn(memoryOf(helper))].some(({ partyId }) => partyId === invitingPartyId);
}

/** Whether somebody has told who invited them. An invitation that went astray isn't opened by trying member numbers. */
export function knowsInviter({ memberNumber }: DemoMember, isRight: boolean) {
  const guesses = { memberNumber: `inviters told by ${memberNumber}`, most: 20 };
  if (minutesLocked(guesses)) return false;
  if (!isRight) countTry(guesses, false);
  return isRight;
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
  // Whoever stands on no list could never be taken off it.
  if (!latest) throw refuse(403, 'This invitation was taken back');
  const { privacySettings = 'view', expirationDate } = latest;
  giveRight(invited, member, privacySettings, expirationDate);
  forgetInvitation(invited, member);
  circle.friends = circle.friends.flatMap(friend => {
    if (!isThem(friend)) return friend;
    // The address may have been mistyped: the member reads who it is.
    return friend === latest
      ? { ...friend, ...accepted, firstName: invited.firstName, lastName: 'Sample' }
      : [];
  });
  sendWarning(member, 'helperAccepted', `${invited.firstName} Sample`);
  return true;
}
