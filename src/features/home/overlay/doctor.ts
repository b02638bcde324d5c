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
  /** The doctor's offices. Without any, the doctor's own address is used. */
  address?: (Place & { telephoneNumber?: string })[];
  effectiveDate?: string;
  expirationDate?: string;
}

/** Only available after the care team's pages have loaded it. */
export const getDoctor = (root: object): Doctor | undefined =>
  readFeature(root, 'myCareTeam')?.careTeamSuccess?.data?.primaryCarePhysician?.[0];

const weeksToTell = 2;

/** A change that the member should know about: the doctor will become theirs later, or will soon stop being theirs. */
export function changeOf(
  { effectiveDate = '', expirationDate = '' }: Doctor,
  today = startOfDay(new Date()),
) {
  const [start, end] = [readDate(effectiveDate), readDate(expirationDate)];
  if (start && isBefore(today, start)) return { from: start };
  return end && differenceInWeeks(end, today) <= weeksToTell ? { until: end } : undefined;
}
