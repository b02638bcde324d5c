import { differenceInWeeks } from 'date-fns/differenceInWeeks';
import { isBefore } from 'date-fns/isBefore';
import { startOfDay } from 'date-fns/startOfDay';
import type { Place } from '@/components/outside/handleMaps';
import { readDate } from '@/format/readDate';

export interface Doctor extends Place {
  id?: string;
  providerAddressKey?: string;
  displayName?: string;
  primarySpecialty?: string;
  telephoneNumber?: string;
  /** Places where the doctor works. The doctor's own address counts only without them. */
  address?: (Place & { telephoneNumber?: string })[];
  effectiveDate?: string;
  expirationDate?: string;
}

/** The answers of the care team, once its pages have asked for them. */
interface WithCareTeam {
  myCareTeam?: { careTeamSuccess?: { data?: { primaryCarePhysician?: Doctor[] } } | null };
}

export const getDoctor = (root: object) =>
  (root as WithCareTeam).myCareTeam?.careTeamSuccess?.data?.primaryCarePhysician?.[0];

const weeksToTell = 2;

/** What the member should know of the time that the doctor is theirs: a start that lies ahead, or an end that is near. */
export function changeOf(
  { effectiveDate = '', expirationDate = '' }: Doctor,
  today = startOfDay(new Date()),
) {
  const [start, end] = [readDate(effectiveDate), readDate(expirationDate)];
  if (start && isBefore(today, start)) return { from: start };
  return end && differenceInWeeks(end, today) <= weeksToTell ? { until: end } : undefined;
}
