import type { ProviderFacts } from '@/care/selectors';

/** The provider to see, with the office under names of its own, as the offices' calendars know it. */
export function bookedProvider(record: ProviderFacts) {
  const office = record.address?.[0] ?? record;
  return {
    providerDisplayName: record.displayName ?? null,
    providerPrimarySpecialty: record.primarySpecialty ?? null,
    providerAddressLine1: office.addressLine1 ?? null,
    providerAddress2: office.addressLine2 ?? null,
    providerCity: office.city ?? null,
    providerCounty: office.county ?? null,
    providerState: office.state ?? null,
    providerZipCode: office.zipCode ?? null,
    providerTelephoneNumber: office.telephoneNumber ?? record.telephoneNumber ?? null,
    providerNationalNumber: record.nationalProviderNumber ?? null,
    ...record,
  };
}

export type BookedProvider = ReturnType<typeof bookedProvider>;

/** Some offices confirm by hand: members ask for times instead of booking one. */
export const isAskedFor = ({ appointmentBookType }: Pick<BookedProvider, 'appointmentBookType'>) =>
  appointmentBookType?.toLowerCase() === 'request';

/** Where to go, as maps and cards take it. */
export const placeOf = (provider: BookedProvider) => ({
  addressLine1: provider.providerAddressLine1 ?? undefined,
  addressLine2: provider.providerAddress2 ?? undefined,
  city: provider.providerCity ?? undefined,
  state: provider.providerState ?? undefined,
  zipCode: provider.providerZipCode ?? undefined,
});

export const officeAddressOf = (provider: BookedProvider) => ({
  line1: provider.providerAddressLine1 ?? '',
  line2: provider.providerAddress2 ?? '',
  city: provider.providerCity ?? '',
  state: provider.providerState ?? '',
  zipCode: provider.providerZipCode ?? '',
});

/**
 * Whether the plan pays this provider on a day, which need not be so today: they may join its network later, or leave.
 * The record of a doctor who is yet to become the member's own begins with that day, not with the network's.
 */
export const isInNetworkOn = (provider: ProviderFacts, day: string) => {
  const { effectiveDate = '', expirationDate, isUpcomingPCP } = provider;
  return (
    (isUpcomingPCP || day >= effectiveDate.slice(0, 10)) &&
    (!expirationDate || day <= expirationDate.slice(0, 10))
  );
};

/** Whether the member has chosen this doctor as the one to see first, but only from a later day on. */
export const isOwnLaterThan = ({ isUpcomingPCP, effectiveDate = '' }: ProviderFacts, day: string) =>
  Boolean(isUpcomingPCP) && day < effectiveDate.slice(0, 10);
