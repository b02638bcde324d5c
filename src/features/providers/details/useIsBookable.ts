import { useSelector } from 'react-redux';
import { mayBookVisits } from '@/care/mayBookVisits';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { useIsForRelative } from './choosing';

/** Returns a function that says whether members can book visits to a provider in the app. They can't for relatives. */
export function useIsBookable() {
  const isForRelative = useIsForRelative();
  const mayBook = useSelector(mayBookVisits) && !isForRelative;
  return ({ appointmentBookType, isBookNow, appointmentVendorCode }: ProviderDetailsRecord) =>
    mayBook && Boolean(appointmentBookType && isBookNow && appointmentVendorCode);
}
