import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import { startOfDay } from 'date-fns/startOfDay';
import { readDate } from '@/format/readDate';
import type { ProviderSearchTexts } from '@/texts/providerSearch';
import { EMERGENCY_ROOMS } from '../kinds/codes';
import type { ProviderFacts } from '../select/providerList';

/** An end date in this year means that there is none. */
const FOR_EVER = '9999';

/** Whether patients visit the office, see the provider by video, or can choose. */
type Visits = 'office' | 'officeAndVideo' | 'video';

export function visitsOf({ associationProgramsList }: ProviderFacts): Visits {
  const codes = associationProgramsList?.map(({ affiliationAssociationCode: code }) => code?.toLowerCase());
  if (codes?.includes('vco')) return 'video';
  return codes?.includes('vc') ? 'officeAndVideo' : 'office';
}

/** The day on which the provider joins, leaves or has left the member's network. Undefined if nothing changes. */
export function networkChange(
  { effectiveDate, expirationDate }: ProviderFacts,
  today = new Date(),
): { kind: 'joins' | 'leaves' | 'left'; date: string } | undefined {
  const start = effectiveDate && readDate(effectiveDate);
  if (effectiveDate && start && isAfter(start, today)) return { kind: 'joins', date: effectiveDate };
  if (!expirationDate || expirationDate.includes(FOR_EVER)) return undefined;
  const end = readDate(expirationDate);
  return { kind: end && isBefore(end, startOfDay(today)) ? 'left' : 'leaves', date: expirationDate };
}

/** The day from which the plan pays this provider, if that is in the future. */
export function joiningDay(provider: ProviderFacts): string | undefined {
  const change = networkChange(provider);
  return change?.kind === 'joins' ? change.date : undefined;
}

/** Whether this is the member's primary care physician, now or soon. */
export const isOwnDoctor = ({ isCurrentPCP, isUpcomingPCP }: ProviderFacts) =>
  Boolean(isCurrentPCP || isUpcomingPCP);

/**
 * Says that this is the member's primary care physician, or soon will be. The latter is left out if a date of change
 * already says so.
 */
export function ownDoctorText(
  provider: ProviderFacts,
  { pCareDoctor, nextDoctor }: Pick<ProviderSearchTexts, 'pCareDoctor' | 'nextDoctor'>,
): string | undefined {
  if (provider.isCurrentPCP) return pCareDoctor;
  return provider.isUpcomingPCP && !joiningDay(provider) ? nextDoctor : undefined;
}

/** False for emergency rooms, where nobody compares prices. */
export const isWeighedByPrice = ({ primarySpecialtyId }: ProviderFacts) =>
  primarySpecialtyId !== EMERGENCY_ROOMS;
