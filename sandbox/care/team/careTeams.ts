import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeamRecords';
import type { Asking } from '../../answering';
import { day } from '../../members/days';
import type { DemoMember } from '../../members/members';
import { contractOf, openDelegation, ownerOf } from '../../members/openPlan';
import { personSeen } from '../../members/peopleSeen';
import { type Memory, memoryOf } from '../../memory';
import { providerOf } from '../providers';
import { firstFriends } from './firstFriends';
import { firstTeam } from './firstTeams';
import { selfNumber } from './people';

/** Somebody's primary care physician from a certain day on. */
export interface Physician {
  /** The ID of this entry, not of the doctor. */
  id: string;
  key: string;
  office?: string;
  from: string;
  until?: string;
}

export interface CareTeam {
  physicians: Physician[];
  /** Doctors and places that the member has saved. */
  favorites: string[];
  /** The office by provider, if the member has chosen one. */
  favoriteOffices?: Record<string, string>;
}

/** Whether this is somebody's doctor today. */
export const isCurrent = ({ from, until }: Physician) => from <= day() && (!until || until >= day());

/** The care team of a person on a plan, which is the same for everybody who sees it. Change it in place. */
const careTeamIn = (memory: Memory, contract: string, personNumber: string): CareTeam =>
  memory.get(`careTeam ${personNumber}`, () => firstTeam(contract, personNumber));

/** Somebody's current primary care physician. */
export const physicianOf = (contract: string, personNumber: string) =>
  providerOf(
    careTeamIn(memoryOf({ userId: contract }), contract, personNumber).physicians.find(isCurrent)?.key,
  );

/**
 * The people with whom a member shares their plans, or whom they have invited. There is one list for all plans, so that
 * the member doesn't overlook anybody. Change it in place.
 */
export const circleOf = (member: DemoMember): { friends: FriendsAndFamilyMember[] } =>
  memoryOf(member).get('circle', () => ({ friends: firstFriends(member) }));

/** The same for whoever has the plan open. Helpers don't see whom else the member has asked, until that person agrees. */
export const friendsFor = (asking: Asking) =>
  circleOf(ownerOf(asking)).friends.filter(
    ({ inviteStatus }) => inviteStatus === 'Accepted' || !openDelegation(asking),
  );

/** Whether somebody's last day as a helper has passed. */
export const hasPassed = ({ expirationDate }: FriendsAndFamilyMember) =>
  !!expirationDate && expirationDate < day();

export function addFavorite(team: CareTeam, key: string, office?: string) {
  if (!team.favorites.includes(key)) team.favorites = [...team.favorites, key];
  if (office) team.favoriteOffices = { ...team.favoriteOffices, [key]: office };
}

/** The care team of a person on the open plan, by default of the member. */
export function careTeamFor(asking: Asking, personNumber = selfNumber(asking)) {
  const contract = contractOf(asking);
  const team = careTeamIn(
    // People without a plan each have their own.
    contract ? memoryOf({ userId: contract }) : asking.memory,
    contract,
    personSeen(asking, personNumber) || personNumber,
  );
  const isFavorite = (key: string) => team.favorites.includes(key);
  return {
    team,
    isFavorite,
    /** What lists and pages show about a provider's place in the team. */
    marksOf: (key: string) => ({
      isMyProvider: isFavorite(key),
      isFavoriteProvider: isFavorite(key),
      isCurrentPCP: team.physicians.some(physician => physician.key === key && isCurrent(physician)),
      isUpcomingPCP: team.physicians.some(physician => physician.key === key && physician.from > day()),
    }),
  };
}
