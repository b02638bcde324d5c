import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeamRecords';
import { day } from '../../members/days';
import type { DemoMember } from '../../members/members';
import { openPlan } from '../../members/openPlan';
import type { Memory } from '../../memory';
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
  friends: FriendsAndFamilyMember[];
}

/** Whether a tie to a doctor counts today. */
export const isCurrent = ({ from, until }: Physician) => from <= day() && (!until || until >= day());

/** Who looks after a person on the plan that is open, at first after the member. Change it in place. */
export function careTeamFor(
  asking: { member: DemoMember; memory: Memory },
  personNumber = selfNumber(asking),
) {
  const contract = openPlan(asking)?.contract.contractNumber ?? '';
  const team = asking.memory.get(`careTeam ${contract} ${personNumber}`, () =>
    firstTeam(contract, personNumber),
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
