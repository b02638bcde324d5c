import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

/** Whether a visit can be booked in the app. Members of the older employers' plans call. */
export const isBookable = (
  { appointmentBookType, isBookNow, appointmentVendorCode }: ProviderDetailsRecord,
  flags?: { isLegacyASO?: boolean; isLegacyMPP?: boolean },
) =>
  Boolean(appointmentBookType && isBookNow && appointmentVendorCode) &&
  !flags?.isLegacyASO &&
  !flags?.isLegacyMPP;
