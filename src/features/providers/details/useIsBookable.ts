import { useSelector } from 'react-redux';
import { mayBookVisits } from '@/care/mayBookVisits';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

/** Returns a function that says whether visits to a provider can be booked in the app. */
export function useIsBookable() {
  const mayBook = useSelector(mayBookVisits);
  return ({ appointmentBookType, isBookNow, appointmentVendorCode }: ProviderDetailsRecord) =>
    mayBook && Boolean(appointmentBookType && isBookNow && appointmentVendorCode);
}
