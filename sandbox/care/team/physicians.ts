import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { day, startOfMonth } from '../../members/days';
import { networks } from '../networks';
import { type CareProvider, isAway } from '../provider';
import { type CareTeam, isCurrent, type Physician } from './careTeams';

/** The reasons to refuse a change. */
const REFUSALS = {
  wrongDay: '101119',
  sameDoctor: '101145',
  notForPrimaryCare: 'NF06',
  unknown: '101108',
};

type Refusal = (typeof REFUSALS)[keyof typeof REFUSALS];

const isoDay = (date: Date) => format(date, 'yyyy-MM-dd');

/** "2026-02-01" or "02/01/2026". */
function dayIn(text = ''): string | undefined {
  const date = [parse(text, 'yyyy-MM-dd', new Date()), parse(text, 'MM/dd/yyyy', new Date())].find(isValid);
  return date && isoDay(date);
}

/** Until this day, a change can still apply from the first day of the current month. */
const LAST_DAY_FOR_THIS_MONTH = 7;

/** New members without a doctor can choose one for the whole first month. */
function isStart(start: string, isFirst: boolean) {
  const today = day();
  if (!start.endsWith('-01')) return false;
  if (start > today) return true;
  const isInTime = isFirst || Number(today.slice(8)) <= LAST_DAY_FOR_THIS_MONTH;
  return isInTime && start.slice(0, 7) === today.slice(0, 7);
}

const dayBefore = (start: string) => isoDay(addDays(new Date(`${start}T12:00`), -1));

interface Change {
  provider?: CareProvider;
  /** The key of the office where the member will see them. */
  office?: string;
  /** The first day, which members of HMO plans choose. */
  start?: string;
  network: string;
  isForChild?: boolean;
}

/** Whether members of a network can choose this provider. Only HMO members need somebody in their own state. */
export const isForPrimaryCare = (provider: CareProvider, network: string) =>
  provider.specialties.some(({ category }) => category === '01') &&
  provider.patients !== 'CL' &&
  (provider.networks.includes(network) || (network !== networks.hmo && isAway(provider)));

/** Some doctors only join the network later. */
const firstDayOf = ({ joinsIn = 0 }: CareProvider) => day({ days: joinsIn });

/** The first month from which somebody can have this doctor. */
export const nextStartWith = (provider: CareProvider) =>
  [1, 2, 3, 4].map(startOfMonth).find(start => start >= firstDayOf(provider)) ?? '';

/** In HMO plans, the change applies from the first of a month, which the member chooses. In PPO plans, from today. */
export function changePhysician(team: CareTeam, change: Change): Refusal | undefined {
  const { provider, office, start, network, isForChild } = change;
  if (!provider) return REFUSALS.unknown;
  const isOfAge = provider.ages !== (isForChild ? 'adults' : 'children');
  if (!isOfAge || !isForPrimaryCare(provider, network)) return REFUSALS.notForPrimaryCare;
  const before = team.physicians.find(isCurrent);
  if (before?.key === provider.key) {
    if (team.physicians.length === 1) return REFUSALS.sameDoctor;
    // The member has changed their mind, and keeps the current doctor.
    team.physicians = [{ ...before, until: undefined }];
    return undefined;
  }
  const from = start === undefined ? day() : dayIn(start);
  if (!from || (start !== undefined && !isStart(from, !before))) return REFUSALS.wrongDay;
  if (provider.joinsIn && from < firstDayOf(provider)) return REFUSALS.wrongDay;
  const next: Physician = { id: `T${provider.key}`, key: provider.key, office, from };
  const isLater = from > day();
  team.physicians = isLater && before ? [{ ...before, until: dayBefore(from) }, next] : [next];
  return undefined;
}
