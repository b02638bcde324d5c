import { useSelector } from 'react-redux';
import { getMemberContractInfo, getMemberInfo } from '@/member/plan/memberInfo';
import { useLanguage } from '@/member/useLanguage';
import type { VendorContext } from '@/services/member/appointments';
import { type BookedProvider, isAskedFor, officeAddressOf } from '../provider';

/** The patient in the format that the office needs. */
function usePatient() {
  const { firstName = '', lastName = '', dob = '', gender } = useSelector(getMemberInfo) ?? {};
  const contractId = useSelector(getMemberContractInfo)?.contractID ?? '';
  return { contractId, dob, firstName, gender, lastName };
}

/** The data about the office and the patient that all requests of a booking need. */
export function useVisitFacts(provider: BookedProvider, vendorCode: string) {
  const language = useLanguage();
  const patient = usePatient();
  const address = officeAddressOf(provider);
  return {
    provider,
    vendorCode,
    patient,
    isAskedFor: isAskedFor(provider),
    phone: provider.providerTelephoneNumber ?? '',
    address,
    addressWithCounty: { ...address, county: provider.providerCounty ?? '' },
    calendar: {
      npi: provider.nationalProviderNumber ?? '',
      language,
      appointmentBookType: provider.appointmentBookType ?? '',
    },
  };
}

export type VisitFacts = ReturnType<typeof useVisitFacts>;

/** The same, after the office's calendar has answered. */
export interface OpenVisit extends VisitFacts {
  vendor: VendorContext;
}
