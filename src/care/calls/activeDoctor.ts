import type { VirtualHealthRequest } from '@/services/member/careTeamRecords';
import type { FindCareInit } from '@/services/member/findCareStart';

/** The member's active doctor, as the partner for virtual care needs it. Empty if there is none. */
export function activeDoctorOf(init: Partial<FindCareInit> | null | undefined): VirtualHealthRequest {
  const doctor = init?.data?.primaryCarePhysician?.find(({ providerStatus }) => providerStatus === 'Active');
  const place = doctor?.location?.[0];
  if (!doctor || !place) return {};
  const { providerFirstName: first, providerLastName: last } = doctor;
  return {
    city: place.cityNm || null,
    providerAddressLine1: place.line1Ad || null,
    providerOSTRELNumber: doctor.providerID || null,
    providerName: first && last ? `${first} ${last}` : null,
    zipCode: place.zipCd || null,
    personNo: init?.data?.personNo,
  };
}
