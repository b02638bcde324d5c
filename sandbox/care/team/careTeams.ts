import type { FriendsAndFamilyMember } from '../../../src/services/member/careTeam';
import type { DemoMember } from '../../members/members';
import { openPlan } from '../../members/openPlan';
import type { Memory } from '../../memory';
import { firstTeam } from './firstTeams';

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

const SELF = '01';

/** Who looks after a person on the plan that is open. Change it in place. */
export function careTeamFor(asking: { member: DemoMember; memory: Memory }, personNumber = SELF) {
  const contract = openPlan(asking)?.contract.contractNumber ?? '';
  const team = asking.memory.get(`careTeam ${contract} ${personNumber}`, () =>
    firstTeam(contract, personNumber),
  );
  return { team, isFavorite: (key: string) => team.favorites.includes(key) };
}
