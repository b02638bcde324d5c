import { numberOf } from '@/care/selectors';
import type { CostDetails, CostRequest } from '@/services/member/costs';
import type { OutOfStateList } from '@/services/member/findCare';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';

/** The provider whose price is requested, and the member whom it is for. */
export interface Priced {
  provider: ProviderDetailsRecord;
  isOOS: boolean;
  /** The fields that are the same for all of this member's prices. */
  member: Pick<CostRequest, 'partyId' | 'networkList' | 'plan' | 'tenantId' | 'personNumber'> & {
    language: string;
  };
}

const CLAIM = 'P';
/** Outside the plan's own system, streets must contain only letters and digits. */
const plain = (street = '') => street.replace(/[^A-Za-z0-9]/g, '');

const addressKeyOf = ({ providerAddressKey, address }: ProviderDetailsRecord) =>
  providerAddressKey ?? address?.[0]?.providerAddressKey ?? '';

/** The request for the price of a procedure by this provider, within the plan's network. */
export const procedureRequest = ({ provider, member }: Priced, procedure: Procedure): CostRequest => ({
  ...member,
  addressKey: addressKeyOf(provider),
  networkType: 'INN',
  procedureCode: procedure.value.code,
  providerKey: provider.providerKey,
  claimType: CLAIM,
  hash: '',
  addressLine1: provider.addressLine1,
  nationalProviderNumber: provider.nationalProviderNumber ?? '',
  providerDetailInd: 'Y',
  webOrigin: 'digital-web-cqt',
  applicationId: 'MWS',
  providerParStatus: provider.providerParStatus ?? '',
  providerToProcedure: false,
  selectedProcedure: procedure,
});

/** Providers outside the plan's state only have a price if the search returned one, whose name this request uses. */
export const outOfStateRequest = (
  { provider, member }: Priced,
  search: OutOfStateList | null,
  procedure?: Procedure,
): CostRequest | undefined =>
  numberOf(provider.estimatedCostShare) === null
    ? undefined
    : {
        addressKey: addressKeyOf(provider),
        networkType: 'INN',
        partyId: member.partyId,
        procedureCode: procedure?.value.code ?? search?.billingCode,
        providerKey: provider.providerKey,
        providerType: provider.providerEntityType,
        hash: search?.hashValue,
        webOrigin: 'digital-oos-web-cqt',
        addressLine1: plain(provider.addressLine1),
        providerDetailInd: 'N',
      };

/** The request for the same care outside the network. */
export function outsideRequest(
  { provider, isOOS, member }: Priced,
  costs: CostDetails | null,
  procedure?: Procedure,
): CostRequest {
  const { providerEntityType: providerType, nationalProviderNumber } = provider;
  return {
    addressKey: addressKeyOf(provider),
    partyId: member.partyId,
    procedureCode: procedure?.value.code,
    nationalProviderNumber: providerType === 'Individual' ? '' : nationalProviderNumber,
    providerKey: provider.providerKey,
    ...(isOOS ? { providerType } : { claimType: CLAIM }),
    hash: costs?.hash ?? '',
    placeOfServiceCode: costs?.placeOfServiceCode ?? '',
    addressLine1: plain(provider.addressLine1),
    webOrigin: isOOS ? 'digital-oos-web-cqt' : 'digital-web-cqt',
  };
}
