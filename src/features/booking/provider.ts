import type { ProviderFacts } from '@/care/selectors';

/** The provider, with the office in the fields that the offices' calendars use. */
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

/** Some offices confirm visits manually, so members request times instead of booking one. */
export const isAskedFor = ({ appointmentBookType }: Pick<BookedProvider, 'appointmentBookType'>) =>
  appointmentBookType?.toLowerCase() === 'request';

/** The address in the format for maps and cards. */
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
 * Whether the plan pays this provider on that day. This can differ from today, because providers join and leave
 * networks. For a doctor who will become the member's own, `effectiveDate` is about that, not about the network.
 */
export const isInNetworkOn = (provider: ProviderFacts, day: string) => {
  const { effectiveDate = '', expirationDate, isUpcomingPCP } = provider;
  return (
    (isUpcomingPCP || day >= effectiveDate.slice(0, 10)) &&
    (!expirationDate || day <= expirationDate.slice(0, 10))
  );
};

/** Whether this doctor only becomes the member's own after that day. */
export const isOwnLaterThan = ({ isUpcomingPCP, effectiveDate = '' }: ProviderFacts, day: string) =>
  Boolean(isUpcomingPCP) && day < effectiveDate.slice(0, 10);
