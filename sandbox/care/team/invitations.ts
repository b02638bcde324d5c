import { createHmac, randomBytes } from 'node:crypto';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeamRecords';
import type { Delegation, Language } from '../../../src/services/member/session';
import { emailOf, isSameEmail, memberAt } from '../../account/books';
import { refuse } from '../../answering';
import { holderOf } from '../../entrance/holderOf';
import { userIdOf } from '../../members/accounts';
import { day } from '../../members/days';
import { type DemoMember, members } from '../../members/members';
import { changeRight, delegationsOf, giveRight, noteEnding } from '../../members/openPlan';
import { type Memory, memoryOf } from '../../memory';
import { sendNews, sendWarning } from '../../post/news';
import { plain } from '../../writing';
import { circleOf } from './careTeams';
import { firstFriendBehind } from './firstFriends';

const partyOf = ({ memberNumber }: DemoMember) => memberNumber.replace('KX', 'P');

interface Invitation {
  from: Delegation;
  lastDay: string;
}

/** How many days somebody has to accept an invitation. */
export const DAYS_TO_ACCEPT = 30;

const sentTo = (memory: Memory) => memory.get('invitations', (): Invitation[] => []);

/** The invitations of a member, which they see at their next sign-in. */
export const invitationsIn = (memory: Memory) =>
  sentTo(memory).flatMap(({ from, lastDay }) => (lastDay < day() ? [] : [from]));

/** Whether somebody helps a member today and, with `least`, whether they may also make changes. */
export const actsFor = (helper: DemoMember, member: DemoMember, least: 'view' | 'edit' = 'view') =>
  delegationsOf({ member: helper, memory: memoryOf(helper) }).some(
    ({ plan, access }) =>
      plan?.contract.partyId === partyOf(member) && (least === 'view' || access === 'edit'),
  );

const key = randomBytes(32);

/** For the invitation of a caregiver without an account. Nobody can guess it without reading the invitation. */
export const welcomeIdOf = ({ memberNumber }: DemoMember) =>
  createHmac('sha256', key).update(memberNumber).digest('hex').slice(0, 10).toUpperCase();

/** The people whom a member has invited, by the IDs of their entries in the list. */
const friendsOf = (member: DemoMember) =>
  memoryOf(member).get('friends', () => new Map<string | undefined, DemoMember>());

interface Sent {
  email?: string;
  lastDay: string;
  language?: Language;
}

/** Where each invitation went, and until when it counts. This is still needed after the entry is gone. */
const askedBy = (member: DemoMember) =>
  memoryOf(member).get('asked', () => new Map<string | undefined, Sent>());

/** An open invitation, with how many days are left to accept it. */
export function asOfToday(from: DemoMember, friend: FriendsAndFamilyMember): FriendsAndFamilyMember {
  const { lastDay } = askedBy(from).get(friend.id) ?? {};
  if (!lastDay || friend.inviteStatus === 'Accepted') return friend;
  const left = differenceInCalendarDays(parseISO(lastDay), parseISO(day()));
  return { ...friend, inviteExpired: left < 0, daysRemaining: Math.max(left, 0) };
}

/** The person behind an entry. It doesn't depend on their current address, which may belong to somebody else by now. */
const personBehind = (from: DemoMember, { id }: FriendsAndFamilyMember) =>
  friendsOf(from).get(id) ?? firstFriendBehind(id);

/** With a space after "St.", because mail programs turn "evil.example" into a link. */
export const nameOf = ({ firstName = '', lastName = '' }: FriendsAndFamilyMember) =>
  `${firstName} ${lastName}`.trim().replace(/\.(?=\p{L}{2})/gu, '. ');

/**
 * Also tells the member, because somebody with their unlocked phone could invite themselves. An invitation that is sent
 * again keeps its language.
 */
export function invite(
  from: DemoMember,
  friend: FriendsAndFamilyMember,
  language = askedBy(from).get(friend.id)?.language,
) {
  sendWarning(from, friend.privacySettings === 'edit' ? 'changerInvited' : 'helperInvited', nameOf(friend));
  const lastDay = day({ days: DAYS_TO_ACCEPT });
  // An invitation that is sent again is the latest.
  askedBy(from).delete(friend.id);
  askedBy(from).set(friend.id, { email: friend.email, lastDay, language });
  // If this is sent again, somebody else may have the address by now.
  const before = personBehind(from, friend);
  // Nobody may have it any more. Whoever had it has a new one, perhaps because of this person.
  const invited = memberAt(friend.email) ?? (friend.email ? undefined : before);
  if (before && before !== invited) forgetInvitation(before, from);
  if (!invited || invited === from) return;
  friendsOf(from).set(friend.id, invited);
  if (actsFor(invited, from)) return;
  const name = nameOf({ firstName: friend.firstName });
  if (userIdOf(invited)) sendNews(invited, 'invitation', [`${from.firstName} Sample`, name], { language });
  else if (!invited.role.includes('DEL')) sendNews(invited, 'memberInvitation', undefined, { language });
  else sendNews(invited, 'firstInvitation', [name, welcomeIdOf(invited)], { language });
  // A new invitation replaces the earlier one.
  forgetInvitation(invited, from);
  sentTo(memoryOf(invited)).push({
    from: {
      partyId: partyOf(from),
      firstName: from.firstName,
      lastName: 'Sample',
      emailAddress: emailOf(from),
      pendingInvitation: true,
    },
    lastDay,
  });
}

/**
 * Tells the member that an entry in their list has changed, because somebody with their unlocked phone could give
 * themselves more rights, or another name. Changes what a helper may do, and until when, also after their last day.
 */
export function changeAccess(from: DemoMember, friend: FriendsAndFamilyMember, next: FriendsAndFamilyMember) {
  const told = ['privacySettings', 'expirationDate', 'firstName', 'lastName', 'emergencyContact'] as const;
  const helper = friend.inviteStatus === 'Accepted' && personBehind(from, friend);
  const mayChange = ({ privacySettings, expirationDate = '9999' }: FriendsAndFamilyMember) =>
    privacySettings === 'edit' ? expirationDate : '';
  const getsMore = helper && mayChange(next) > mayChange(friend);
  if (told.some(field => friend[field] !== next[field]))
    sendWarning(from, getsMore ? 'mayChangeNow' : 'helperChanged', nameOf(friend));
  // Not everybody in the list has an account, by which the plan sees that their help has ended.
  const endsHelp = friend.inviteStatus === 'Accepted' && mayChange(next) < day();
  if (endsHelp && !helper) noteEnding(from);
  if (helper)
    changeRight(helper, from, next.privacySettings === 'edit' ? 'edit' : 'view', next.expirationDate ?? null);
}

function forgetInvitation(invited: DemoMember, from: DemoMember) {
  const memory = memoryOf(invited);
  memory.set(
    'invitations',
    sentTo(memory).filter(invitation => invitation.from.partyId !== partyOf(from)),
  );
}

/**
 * Ends somebody's right to help a member, or their invitation. If they were invited twice, both entries are removed.
 * This also works for an entry that is already gone, because another page may still show it.
 */
export function takeBack(
  from: DemoMember,
  friend: FriendsAndFamilyMember,
  friends: readonly FriendsAndFamilyMember[],
) {
  const invited = personBehind(from, friend);
  const isThem = (other: FriendsAndFamilyMember) => personBehind(from, other) === invited;
  // A new invitation to a helper is only that: otherwise, it would tell whether a guessed address is theirs.
  const isOnlyInvited = friends.includes(friend) && friend.inviteStatus !== 'Accepted';
  const helps = invited !== undefined && !isOnlyInvited && actsFor(invited, from);
  const address = friend.email ?? askedBy(from).get(friend.id)?.email ?? '';
  // Until somebody has accepted, the list mustn't reveal whose an address is, or which two are one person's.
  const isGone = (other: FriendsAndFamilyMember) =>
    other.inviteStatus === 'Accepted' ? helps && isThem(other) : isSameEmail(address, other.email);
  // Whose help has ended may have a new invitation.
  const isOnlyOld = friend.inviteStatus === 'Accepted' && !helps;
  const others = friends.filter(other => other !== friend && (isOnlyOld || !isGone(other)));
  if (helps) {
    forgetInvitation(invited, from);
    changeRight(invited, from, 'none');
    sendWarning(from, 'helperRemoved', `${invited.firstName} Sample`);
  }
  const listed = new Set(others.map(other => personBehind(from, other)));
  for (const gone of friends) {
    const person = personBehind(from, gone);
    if (person && !listed.has(person)) forgetInvitation(person, from);
    // Another page may still show it. To remove it there, too, must not end the help of whoever has the address.
    if (others.includes(gone)) continue;
    if (gone.inviteStatus !== 'Accepted') friendsOf(from).delete(gone.id);
    else noteEnding(from);
  }
  return others;
}

/** The member with this `partyId`. Some of those who invite members don't have a plan here. */
export const inviterOf = (invitingPartyId: string) =>
  members.find(member => partyOf(member) === invitingPartyId);

/** Whether this person has invited the helper, or already has their help, in case the answer to accepting was lost. */
export function hasAsked(invitingPartyId: string, helper: DemoMember) {
  const member = inviterOf(invitingPartyId);
  if (member && actsFor(helper, member)) return true;
  const told = (helper.actsFor ?? []).map(({ person }) => person);
  return [...told, ...invitationsIn(memoryOf(helper))].some(({ partyId }) => partyId === invitingPartyId);
}

/** Whether this number is on an ID card of the person who has invited somebody. */
export function isTheirNumber(invitingPartyId: string, number: string) {
  const holder = holderOf(number);
  // Some of those who invite members don't have a plan here.
  const [, digits] = /^KX(\d+)$/i.exec(number) ?? [];
  return (holder ? partyOf(holder) : `P${digits}`) === invitingPartyId;
}

const accepted: FriendsAndFamilyMember = {
  status: 'Active',
  inviteStatus: 'Accepted',
  inviteExpired: false,
  daysRemaining: undefined,
};

/** Without a second name or an initial, which is often in the same field. */
const lettersOf = (name = '') => plain(name.trim().split(/\s/)[0] ?? '').replace(/\P{L}/gu, '');

/** Whether two first names can be one person's: "Rob" is Robert, and "José Luis" is Jose. */
function isCalled(one: string, other?: string) {
  const [short = '', long = ''] = [one, other].map(lettersOf).sort((a, b) => a.length - b.length);
  // An initial could be anybody's, and one letter more makes it another name: Ada and Adam, Paul and Paula.
  return short === long
    ? short !== ''
    : short.length > 1 && long.length > short.length + 1 && long.startsWith(short);
}

/**
 * Lets somebody help the member who invited them, and tells that member. If the invitation is for somebody else, it only
 * returns their entry: the address may have been mistyped, or others read there, too.
 */
export function acceptInvitation(invited: DemoMember, member: DemoMember) {
  // The answer was lost, so they accept again.
  if (actsFor(invited, member)) return;
  const circle = circleOf(member);
  const isThem = (friend: FriendsAndFamilyMember) => personBehind(member, friend) === invited;
  // Somebody whose last day has passed may be invited again.
  const isOver = ({ id, expirationDate }: FriendsAndFamilyMember) =>
    [askedBy(member).get(id)?.lastDay, expirationDate].some(lastDay => lastDay && lastDay < day());
  const sent = [...askedBy(member).keys()];
  const invitations = circle.friends
    .filter(friend => isThem(friend) && friend.inviteStatus !== 'Accepted' && !isOver(friend))
    .sort((one, other) => sent.indexOf(one.id) - sent.indexOf(other.id));
  const latest =
    invitations.findLast(({ firstName }) => lettersOf(firstName) === lettersOf(invited.firstName)) ??
    invitations.findLast(({ firstName }) => isCalled(invited.firstName, firstName));
  if (!latest) {
    // Without an entry in the list, the member could never remove them.
    if (!invitations.length) throw refuse(403, 'This invitation was taken back');
    return invitations.at(-1);
  }
  const access = latest.privacySettings === 'edit' ? 'edit' : 'view';
  giveRight(invited, member, access, latest.expirationDate);
  forgetInvitation(invited, member);
  circle.friends = circle.friends.flatMap(friend => {
    if (friend === latest) return { ...friend, ...accepted };
    return isThem(friend) ? [] : friend;
  });
  sendWarning(
    member,
    access === 'edit' ? 'changerAccepted' : 'helperAccepted',
    `${invited.firstName} Sample`,
  );
}
