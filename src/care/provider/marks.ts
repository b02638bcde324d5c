import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import { startOfDay } from 'date-fns/startOfDay';
import { readDate } from '@/format/readDate';
import type { ProviderSearchTexts } from '@/texts/providerSearch';
import { EMERGENCY_ROOMS } from '../kinds/codes';
import type { ProviderFacts } from '../select/providerList';

/** An end in this year means that there is none. */
const FOR_EVER = '9999';

/** Whether patients come to the office, see the provider by video, or can do both. */
type Visits = 'office' | 'officeAndVideo' | 'video';

export function visitsOf({ associationProgramsList }: ProviderFacts): Visits {
  const codes = associationProgramsList?.map(({ affiliationAssociationCode: code }) => code?.toLowerCase());
  if (codes?.includes('vco')) return 'video';
  return codes?.includes('vc') ? 'officeAndVideo' : 'office';
}

/** The day on which the provider joins the member's network, or leaves it, or has left. Nothing for who simply belongs. */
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

/** From when on the plan pays this provider, where that is later than today. */
export function joiningDay(provider: ProviderFacts): string | undefined {
  const change = networkChange(provider);
  return change?.kind === 'joins' ? change.date : undefined;
}

/** Whom the member sees first, now or soon. */
export const isOwnDoctor = ({ isCurrentPCP, isUpcomingPCP }: ProviderFacts) =>
  Boolean(isCurrentPCP || isUpcomingPCP);

/** Says that the member sees this provider first, or soon will. The day of a change tells the latter already. */
export function ownDoctorText(
  provider: ProviderFacts,
  { pCareDoctor, nextDoctor }: Pick<ProviderSearchTexts, 'pCareDoctor' | 'nextDoctor'>,
): string | undefined {
  if (provider.isCurrentPCP) return pCareDoctor;
  return provider.isUpcomingPCP && !joiningDay(provider) ? nextDoctor : undefined;
}

/** Nobody weighs a price where minutes count. */
export const isWeighedByPrice = ({ primarySpecialtyId }: ProviderFacts) =>
  primarySpecialtyId !== EMERGENCY_ROOMS;
