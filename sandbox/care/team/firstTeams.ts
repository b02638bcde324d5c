/*
 * Supplies the care team that a person starts with, found by contract and person number. Doctors
 * and places are written by name and turned into keys through providerNamed. careTeamIn uses the
 * result as its starting value.
 */
import { day } from '../../members/days';
import { providerNamed } from '../providers';
import type { CareTeam } from './careTeams';

/**
 * Without a last day and with a start two years ago, isCurrent accepts this entry.
 */
const physician = (name: string) => ({
  id: `T${providerNamed(name).key}`,
  key: providerNamed(name).key,
  from: day({ years: -2 }),
});

const keysOf = (...names: string[]) => names.map(name => providerNamed(name).key);

/** The care teams when the sandbox starts, by contract and person. */
const TEAMS: Readonly<Record<string, () => Partial<CareTeam>>> = {
  'C1001/01': () => ({
    physicians: [physician('Dr. Nadia Brandt')],
    favorites: keysOf('Dr. Ruth Okafor', 'Dr. Amara Lindqvist', 'Dr. Odile Marchetti', 'Linden Pharmacy'),
  }),
  'C1001/02': () => ({ physicians: [physician('Dr. Nadia Brandt')] }),
  'C1001/03': () => ({ physicians: [physician('Dr. Lucía Ferrer')] }),
  'C1002/01': () => ({
    physicians: [physician('Dr. Odile Marchetti')],
    favorites: keysOf('Dr. Ruth Okafor', 'Harbor Medical Center', 'Market Square Pharmacy'),
  }),
  'C1003/01': () => ({
    favorites: keysOf('Dr. Nadia Brandt', 'Linden General Hospital'),
  }),
  // PPO plans don't require a primary care physician.
  'C1004/02': () => ({ favorites: keysOf('Dr. Amara Lindqvist', 'Dr. Ruth Okafor', 'Linden Urgent Care') }),
  'C1005/01': () => ({
    physicians: [physician('Dr. Nadia Brandt')],
  }),
};

/**
 * The empty lists come first, so that a row replaces only what it names: 'C1003/01' has favorites
 * but no physicians.
 */
export const firstTeam = (contract: string, personNumber: string): CareTeam => ({
  physicians: [],
  favorites: [],
  ...TEAMS[`${contract}/${personNumber}`]?.(),
});
