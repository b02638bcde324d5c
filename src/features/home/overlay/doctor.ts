import { differenceInWeeks } from 'date-fns/differenceInWeeks';
import { isBefore } from 'date-fns/isBefore';
import { startOfDay } from 'date-fns/startOfDay';
import type { Place } from '@/components/outside/handleMaps';
import { readDate } from '@/format/readDate';
import { readFeature } from '@/slices/featureState';

export interface Doctor extends Place {
  id?: string;
  providerAddressKey?: string | number;
  displayName?: string;
  primarySpecialty?: string;
  telephoneNumber?: string;
  /** Places where the doctor works. The doctor's own address counts only without them. */
  address?: (Place & { telephoneNumber?: string })[];
  effectiveDate?: string;
  expirationDate?: string;
}

/** Once the pages of the care team have asked for it. */
export const getDoctor = (root: object): Doctor | undefined =>
  readFeature(root, 'myCareTeam')?.careTeamSuccess?.data?.primaryCarePhysician?.[0];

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
