import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeamRecords';
import type { Asking } from '../../answering';
import { day } from '../../members/days';
import type { DemoMember } from '../../members/members';
import { contractOf, planMemory } from '../../members/openPlan';
import { personSeen } from '../../members/peopleSeen';
import { type Memory, memoryOf } from '../../memory';
import { providerOf } from '../providers';
import { firstFriends } from './firstFriends';
import { firstTeam } from './firstTeams';
import { selfNumber } from './people';

/** A primary care physician, from a day on. */
export interface Physician {
  /** Names the tie, not the doctor. */
  id: string;
  key: string;
  office?: string;
  from: string;
  until?: string;
}

export interface CareTeam {
  physicians: Physician[];
  /** Doctors and places that the member keeps. */
  favorites: string[];
  /** At which of their offices, by key, where the member said so. */
  favoriteOffices?: Record<string, string>;
}

/** Whether a tie to a doctor counts today. */
export const isCurrent = ({ from, until }: Physician) => from <= day() && (!until || until >= day());

/** Who looks after a person on a plan, whoever asks. Change it in place. */
const careTeamIn = (memory: Memory, contract: string, personNumber: string): CareTeam =>
  memory.get(`careTeam ${personNumber}`, () => firstTeam(contract, personNumber));

/** The doctor whom somebody sees first. */
export const physicianOf = (contract: string, personNumber: string) =>
  providerOf(
    careTeamIn(memoryOf({ userId: contract }), contract, personNumber).physicians.find(isCurrent)?.key,
  );

/**
 * Whom a member shares their plans with, or has asked to: one list, whichever of them is open, or they would overlook
 * somebody. Change it in place.
 */
export const circleOf = (member: DemoMember): { friends: FriendsAndFamilyMember[] } =>
  memoryOf(member).get('circle', () => ({ friends: firstFriends(member) }));

export function addFavorite(team: CareTeam, key: string, office?: string) {
  if (!team.favorites.includes(key)) team.favorites = [...team.favorites, key];
  if (office) team.favoriteOffices = { ...team.favoriteOffices, [key]: office };
}

/** Who looks after a person on the plan that is open, at first after the member. */
export function careTeamFor(asking: Asking, personNumber = selfNumber(asking)) {
  const team = careTeamIn(
    planMemory(asking),
    contractOf(asking),
    personSeen(asking, personNumber) || personNumber,
  );
  const isFavorite = (key: string) => team.favorites.includes(key);
  return {
    team,
    isFavorite,
    /** What lists and pages say of a provider who may be in the team. */
    marksOf: (key: string) => ({
      isMyProvider: isFavorite(key),
      isFavoriteProvider: isFavorite(key),
      isCurrentPCP: team.physicians.some(physician => physician.key === key && isCurrent(physician)),
      isUpcomingPCP: team.physicians.some(physician => physician.key === key && physician.from > day()),
    }),
  };
}
