import { numberOf } from '@/care/selectors';
import type { CostDetails, CostRequest } from '@/services/member/costs';
import type { OutOfStateList } from '@/services/member/findCare';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';

/** Whose price is asked for, and for whom. */
export interface Priced {
  provider: ProviderDetailsRecord;
  isOOS: boolean;
  /** What is the same for all prices of this member. */
  member: Pick<CostRequest, 'partyId' | 'networkList' | 'plan' | 'tenantId' | 'personNumber'> & {
    language: string;
  };
}

const CLAIM = 'P';
/** Outside of the plan's own system, streets are known by letters and digits alone. */
const plain = (street = '') => street.replace(/[^A-Za-z0-9]/g, '');

const addressKeyOf = ({ providerAddressKey, address }: ProviderDetailsRecord) =>
  providerAddressKey ?? address?.[0]?.providerAddressKey ?? '';

/** What a procedure costs at this provider, within the plan's network. */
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

/** Found outside of the plan's state, a provider has a price only where the search gave one, and under its name. */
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

/** The same care paid outside of the network. */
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
