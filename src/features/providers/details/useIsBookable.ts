import { useSelector } from 'react-redux';
import { getFindCareFlags } from '@/care/selectors';
import { hasPlanEnded } from '@/member/cover';
import { mayOnlyLook } from '@/member/memberInfo';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

/** Whether a visit can be booked in the app. Members of the older employers' plans call, and so does who may only look. */
export function useIsBookable() {
  const flags = useSelector(getFindCareFlags);
  const isLooking = useSelector(mayOnlyLook);
  const hasEnded = useSelector(hasPlanEnded);
  return ({ appointmentBookType, isBookNow, appointmentVendorCode }: ProviderDetailsRecord) =>
    Boolean(appointmentBookType && isBookNow && appointmentVendorCode) &&
    !flags?.isLegacyASO &&
    !flags?.isLegacyMPP &&
    !isLooking &&
    !hasEnded;
}
