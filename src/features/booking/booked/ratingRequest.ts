import { getPermanentAddress } from '@/care/selectors';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import type { RatingRequest } from '@/services/member/appointments';
import { brand } from '@/themes/brand';
import { type BookedProvider, placeOf } from '../provider';
import { booking } from '../state';
import type { OpenVisit } from '../visit/useVisit';

const HOME = { CalveraVaska: 'permanentAddress', pellar: 'PRIMARY RESIDENCE ADDRESS' };

const NAMES = [
  'courtseyTitle',
  'displayName',
  'firstName',
  'lastNameOrBusinessName',
  'lastNameSuffixCode',
  'middleName',
  'nationalProviderNumber',
  'providerAddressKey',
  'providerKey',
  'providerLocationKey',
  'providerPartyId',
];

/** The booked provider in the format of the service that collects ratings. */
function providerInfo(provider: BookedProvider) {
  const known: Readonly<Record<string, unknown>> = provider;
  const { addressLine1, addressLine2, city, state, zipCode } = placeOf(provider);
  return {
    providerName: provider.providerDisplayName,
    providerId: known.partyKeyNumber ? String(known.partyKeyNumber) : null,
    npi: provider.nationalProviderNumber ?? null,
    specialty: provider.primarySpecialty ?? null,
    location: [addressLine1, addressLine2, city, state, zipCode].join(','),
    ...Object.fromEntries(NAMES.map(name => [name, known[name] ?? ''])),
  };
}

export function ratingRequest(root: object, visit: OpenVisit, stars: number): RatingRequest {
  const { appointmentSchedulingType: type, appointmentSchedulingTime: choice } = booking.read(root);
  const contract = getCurrentSelectedContract(root);
  const { isHMO } = getMemberContractPlanName(root);
  const { provider, vendorCode, vendor, patient } = visit;
  const home = getPermanentAddress(root).find(({ type }) => type === HOME[brand.appId]);
  return {
    data: {
      providerInfo: providerInfo(provider),
      memberGender: patient.gender ?? null,
      apptType: type?.data.value ?? null,
      scheduleOf: choice?.timeSlots.ta ?? null,
      vendorContext: vendor,
      rating: String(stars),
      planId: contract?.planId ?? null,
      vendorCode: vendorCode || null,
      policyId: patient.contractId || null,
      planName: contract?.planName || null,
      providerKey: provider.providerKey ?? '',
      providerLocationKey: provider.providerLocationKey ?? null,
      memberLanguage: 'en',
      zipcode: home?.zipCode ?? null,
      reasonForVisit: null,
      segment: contract?.segment ?? null,
      planType: isHMO === undefined ? null : isHMO ? 'HMO' : 'PPO',
      dataSource: 'CalveraVaska',
      tenant: 'CalveraVaska',
      channel: 'mobile',
    },
  };
}
