/*
 * Shows and changes a member's care team: doctors, favorites, and the friends and family who help.
 * The handlers that change something check the asker's rights first, then alter the team from
 * careTeamFor or the circle from circleOf in place, with no separate step to save it. Doctors are
 * changed through changePhysician, while access for helpers goes through invite, changeAccess and
 * takeBack. A request that can't be met is answered with a response code that the page can
 * explain.
 */
import { randomUUID } from 'node:crypto';
import { careTeamOperations } from '../../../src/services/member/careTeam';
import type {
  CareTeamProvider,
  CareTeamRequest,
  FriendsAndFamilyMember,
} from '../../../src/services/member/careTeamRecords';
import type { Language } from '../../../src/services/member/session';
import { checkNames, oneAddress, tenDigits } from '../../account/books';
import { checkIsOwn, checkMayChange, checkMayInvite } from '../../account/rights';
import { type Asking, answer, refuse } from '../../answering';
import { networkFor, planFor, textIn } from '../../care/asking';
import { isFacility } from '../../care/provider';
import { officeOf, providerOf, providers } from '../../care/providers';
import { entryOf, officeWith, registered } from '../../care/records';
import {
  addFavorite,
  type CareTeam,
  careTeamFor,
  circleOf,
  friendsFor,
  hasPassed,
  isCurrent,
  type Physician,
} from '../../care/team/careTeams';
import { asOfToday, changeAccess, DAYS_TO_ACCEPT, invite, takeBack } from '../../care/team/invitations';
import { peopleFor, selfNumber } from '../../care/team/people';
import { changePhysician } from '../../care/team/physicians';
import { mustNotHaveEnded } from '../../members/cover';
import { day, isDay } from '../../members/days';
import type { DemoMember } from '../../members/members';
import { languageOf, ownerOf } from '../../members/openPlan';
import { tellOfHelp } from '../../post/tellOfHelp';
import { planningCards } from '../homeContents';

const DONE = { responseCode: '0', data: { responseCode: '0' } };

/** Members whose plan has ended keep their doctors, but can't choose new ones. */
function mayAdd(asking: Asking) {
  checkMayChange(asking);
  mustNotHaveEnded(asking);
}

/**
 * Called once changePhysician has accepted the doctor. The confirmation number uses the last
 * doctor in the list, so it is right only as long as a new doctor is added at the end.
 */
function changed(asking: Asking, { physicians }: CareTeam) {
  tellOfHelp(asking, 'doctorByHelper');
  // Members can mention this number if they call about their new doctor.
  return { ...DONE, data: { ...DONE.data, confirmationNumber: `PCP-${physicians.at(-1)?.key}` } };
}

/**
 * The code is given twice, beside the data and inside it, in the same shape as DONE. This is
 * returned as an answer and not thrown.
 */
const refused = (responseCode: string) =>
  Response.json({ responseCode, data: { responseCode } }, { status: 400 });

/**
 * An unknown provider gives an empty list instead of an error, so callers can use flatMap and a
 * doctor who is no longer known drops out of the team.
 */
function recordOf(asking: Asking, key: string, at?: string): CareTeamProvider[] {
  const provider = providerOf(key);
  if (!provider) return [];
  const office = officeOf(provider, at);
  return [
    { ...entryOf({ provider, office }, languageOf(asking)), isMyProvider: true, isFavoriteProvider: true },
  ];
}

/**
 * The provider's record is spread first, so that the dates of this member's own choice replace
 * those of the provider. A doctor who starts tomorrow is upcoming, and one who starts today isn't.
 */
const physicianRecord = (asking: Asking, physician: Physician): CareTeamProvider[] =>
  recordOf(asking, physician.key, physician.office).map(record => ({
    ...record,
    relatedPartyId: physician.id,
    effectiveDate: physician.from,
    // It also ends when the doctor leaves the network.
    expirationDate: physician.until ?? record.expirationDate,
    isCurrentPCP: isCurrent(physician),
    isUpcomingPCP: physician.from > day(),
  }));

export const teamOf = (call: Asking & { request?: CareTeamRequest }) => {
  const person = textIn(call.request?.personNo);
  const { team } = careTeamFor(call, person);
  // The numbers are compared as numbers, so '01' and '1' are the same person. A request that names
  // nobody is about the member. Anyone else's team comes with an empty list of friends and family.
  const isSelf = !person || Number(person) === Number(selfNumber(call));
  return {
    primaryCarePhysician: team.physicians.flatMap(physician => physicianRecord(call, physician)),
    providers: team.favorites.flatMap(key => recordOf(call, key, team.favoriteOffices?.[key])),
    friendsAndFamily: isSelf ? friendsFor(call).map(friend => asOfToday(ownerOf(call), friend)) : [],
  };
};

/** At most two people can change a member's plan. */
const MOST_EDITORS = 2;
const TOO_MANY_EDITORS = '2';
const MOST_EMERGENCY_CONTACTS = 2;
const TOO_MANY_EMERGENCY_CONTACTS = '1';

/**
 * Tells whether one more person may get this access. Pending invitations take up a place, but
 * expired ones and helpers whose last day has passed don't, which is why each friend is first
 * brought up to date with asOfToday. The friend with the given id is left out, so people who can
 * already edit don't block their own change.
 */
function hasRoom(member: DemoMember, access: string, id?: string) {
  const editors = circleOf(member)
    .friends.map(friend => asOfToday(member, friend))
    .filter(
      friend =>
        friend.privacySettings === 'edit' && friend.id !== id && !hasPassed(friend) && !friend.inviteExpired,
    );
  // Access other than 'edit' needs no place. With one other editor, 1 < 2 leaves room, and with
  // two the request is refused.
  return access !== 'edit' || editors.length < MOST_EDITORS;
}

const LANGUAGES: Readonly<Record<string, Language>> = { ENGLISH: 'en', SPANISH: 'es' };

/**
 * Spread after a friend's other fields, here and when an invitation is sent again, so these values
 * win over whatever the request or the old record says about the status.
 */
const INVITED: FriendsAndFamilyMember = {
  role: 'DEL',
  status: 'Pending',
  inviteStatus: 'Pending',
  inviteExpired: false,
  daysRemaining: DAYS_TO_ACCEPT,
};

/** Rights are looked up with every request, so an odd day would shut people out of their own plans. */
function checkLastDay(date: unknown) {
  // A missing, null or empty date passes, because a last day is optional. Anything else must be
  // text that isDay accepts.
  if (date && !(typeof date === 'string' && isDay(date))) throw refuse(400, 'This is no day');
}

answer(careTeamOperations, {
  getMyCareTeam: call => ({ data: teamOf(call) }),
  getFriendsAndFamily: call => ({ data: { friendsAndFamily: teamOf(call).friendsAndFamily } }),

  getFavoriteProviderUpdate: call => {
    mayAdd(call);
    const key = textIn(call.request.providerId) ?? '';
    if (!providerOf(key)) return refused('101108');
    addFavorite(careTeamFor(call).team, key, textIn(call.request.addressKey));
    return DONE;
  },
  deleteFavoriteProvider: call => {
    checkMayChange(call);
    // The provider comes from the query string here, not from the body. A key that isn't among the
    // favorites removes nothing, and the answer is still DONE.
    const key = call.context.req.query('providerId');
    const { team } = careTeamFor(call);
    team.favorites = team.favorites.filter(other => other !== key);
    return DONE;
  },

  addHMO: call => {
    mayAdd(call);
    const { request } = call;
    const person = textIn(request.personNumber);
    const { team } = careTeamFor(call, person);
    // This request names the doctor by a registered number, not by the key used elsewhere, so the
    // providers are searched for the one registered under it. If none is found, changePhysician
    // gets an undefined provider and decides on the refusal.
    const provider = providers.find(({ key }) => registered('C', key) === request.ostrelcvProviderId);
    const refusal = changePhysician(team, {
      provider,
      office: officeWith(provider, textIn(request.tarnellAssignedSuffixNumber))?.key,
      start: textIn(request.requestEffectiveDate) ?? '',
      network: networkFor(call),
      isForChild: peopleFor(call).some(({ personNo, isUnder18 }) => personNo === person && isUnder18),
    });
    return refusal ? refused(refusal) : changed(call, team);
  },
  addPPO: call => {
    mayAdd(call);
    const provider = providerOf(call.request.providerId);
    const { team } = careTeamFor(call);
    const date = textIn(call.request.effectiveDate);
    // A start of today is passed on as no start at all, just like a missing date. A different day
    // is passed on as it is.
    const start = date === day() ? undefined : date;
    const office = textIn(call.request.addressKey);
    const refusal = changePhysician(team, { provider, office, start, network: networkFor(call) });
    return refusal ? refused(refusal) : changed(call, team);
  },
  deletePPO: call => {
    checkMayChange(call);
    const { team } = careTeamFor(call);
    // Entries are removed by their own id and not by the doctor's key, so another period with the
    // same doctor stays.
    team.physicians = team.physicians.filter(({ id }) => id !== call.request.id);
    tellOfHelp(call, 'doctorByHelper');
    return DONE;
  },

  putMyCareTeamUpdate: call => {
    checkMayInvite(call);
    // These three are taken out because the record keeps access and emergency contact under
    // another name or form, and the language is needed only for the invitation. What remains goes
    // into the record as it was sent.
    const { privacySetting, emergencyContact, emailLanguage, ...person } = call.request.friendsandfamily;
    if (person.email) oneAddress(person.email);
    if (person.phoneNum) tenDigits(person.phoneNum);
    checkNames(person.firstName, person.lastName);
    checkLastDay(person.expirationDate);
    const circle = circleOf(call.member);
    if (!hasRoom(call.member, privacySetting)) return refused(TOO_MANY_EDITORS);
    const friend: FriendsAndFamilyMember = {
      ...person,
      ...INVITED,
      // An ID always stands for the same person, even after they have been removed.
      id: randomUUID(),
      privacySettings: privacySetting,
      emergencyContact: emergencyContact ? 'Y' : 'N',
    };
    circle.friends = [...circle.friends, friend];
    // A language that isn't in the table is passed on as undefined, leaving the choice to invite.
    invite(call.member, friend, LANGUAGES[emailLanguage ?? '']);
    return DONE;
  },
  updateCareTeam: call => {
    checkIsOwn(call);
    const { relatedPartyId, relationShip, delegateFirstName, delegateLastName } =
      call.request.friendsandfamily;
    const { emergencyContact, expirationDate } = call.request.friendsandfamily;
    checkNames(delegateFirstName, delegateLastName);
    checkLastDay(expirationDate);
    const circle = circleOf(call.member);
    const changedFriend = circle.friends.find(({ id }) => id === relatedPartyId);
    if (!changedFriend) return refused('101108');
    // A request that leaves out the access keeps the friend's present one, or 'view' if none is
    // recorded, so changing a name doesn't change any rights.
    const { privacySetting = changedFriend.privacySettings ?? 'view' } = call.request.friendsandfamily;
    // Leaving the date out keeps the old last day, while null removes it and gives access without
    // an end.
    const lastDay =
      expirationDate === undefined ? changedFriend.expirationDate : (expirationDate ?? undefined);
    // Someone whose last day has passed takes up no place, so their record can be changed even
    // when two others can edit.
    if (!hasPassed({ expirationDate: lastDay }) && !hasRoom(call.member, privacySetting, relatedPartyId))
      return refused(TOO_MANY_EDITORS);
    // The friend being changed isn't counted, so an existing emergency contact can be saved again.
    // Two others already fill the limit.
    const others = circle.friends.filter(
      friend => friend.id !== relatedPartyId && friend.emergencyContact === 'Y',
    );
    if (emergencyContact && others.length >= MOST_EMERGENCY_CONTACTS)
      return refused(TOO_MANY_EMERGENCY_CONTACTS);
    // Empty names and relationships keep the old values. The emergency contact is compared with
    // undefined instead, because false is a real answer and must become 'N'.
    const next: FriendsAndFamilyMember = {
      ...changedFriend,
      privacySettings: privacySetting,
      relationship: relationShip || changedFriend.relationship,
      firstName: delegateFirstName || changedFriend.firstName,
      lastName: delegateLastName || changedFriend.lastName,
      emergencyContact:
        emergencyContact === undefined ? changedFriend.emergencyContact : emergencyContact ? 'Y' : 'N',
      expirationDate: lastDay,
    };
    changeAccess(call.member, changedFriend, next);
    // The friend is found again as the same object, so changedFriend must still be the one in the
    // list at this point.
    circle.friends = circle.friends.map(friend => (friend === changedFriend ? next : friend));
    return DONE;
  },
  deleteMyCareProfile: call => {
    checkIsOwn(call);
    const circle = circleOf(call.member);
    const id = call.request.id ?? undefined;
    // If nobody has this id, takeBack still runs with a record that holds just the id.
    const friend = circle.friends.find(other => other.id === id) ?? { id };
    circle.friends = takeBack(call.member, friend, circle.friends);
    return DONE;
  },
  careTeamReSendInvite: call => {
    checkMayInvite(call);
    const circle = circleOf(call.member);
    const friend = circle.friends.find(({ id }) => id === call.request.id);
    if (!friend) return refused('101108');
    // They have accepted since the member opened the page.
    if (friend.inviteStatus === 'Accepted') return DONE;
    if (!hasRoom(call.member, friend.privacySettings ?? 'view', friend.id)) return refused(TOO_MANY_EDITORS);
    circle.friends = circle.friends.map(other => (other === friend ? { ...friend, ...INVITED } : other));
    invite(call.member, friend);
    return DONE;
  },

  careTeamUpdateVirtualHealthRequest: call => {
    const { flags, contract } = planFor(call);
    return {
      data: {
        isZerozuzPCP: flags.isZerozuzPCP === true,
        isMedAdvantage: flags.medicare === true && !flags.isMedSupp,
        effectiveDate: contract.planEffectiveDate,
      },
    };
  },
  getCareTeamAgeInContent: call => ({ data: planningCards(call) }),
});

/**
 * The doctor whose period is current, for use by other services. There is none if the current
 * choice is a facility or is no longer among the providers.
 */
export const activePhysician = (asking: Asking) => {
  const physician = careTeamFor(asking).team.physicians.find(isCurrent);
  const provider = providerOf(physician?.key);
  return provider && !isFacility(provider) ? provider : undefined;
};
