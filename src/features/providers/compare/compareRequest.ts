import type { ProviderFacts } from '@/care/selectors';
import type { CompareRequest, OutOfStateCompareRequest } from '@/services/member/providers';

const RETAIL = { value: '216', label: 'Retail' };

interface Comparison {
  providers: readonly ProviderFacts[];
  plan: 'HMO' | 'PPO';
  language: string;
  networkList?: string;
  /** The person who needs the care. */
  partyId?: string;
  /** The subject and identifier of the search that found the providers. */
  term?: { type?: string; code?: string } | null;
  specialty?: { value?: unknown; label?: string } | null;
  hash?: string;
}

const keysOf = ({ providerKey, providerAddressKey }: ProviderFacts) => ({
  providerKey: String(providerKey ?? ''),
  addressKey: String(providerAddressKey ?? ''),
});

/** The kind of comparison depends on the provider that was picked first. */
const kindOf = ({ firstName, isPharmacy }: ProviderFacts = {}) =>
  firstName ? 'provider' : isPharmacy ? 'pharmacy' : 'hospital';

export function compareRequest(comparison: Comparison): CompareRequest {
  const { providers, plan, language, networkList, partyId, term, specialty, hash } = comparison;
  const isRetail = String(specialty?.value) === RETAIL.value || specialty?.label === RETAIL.label;
  const [provider1, provider2, provider3] = providers.map(provider => ({
    ...keysOf(provider),
    networkList,
  }));
  return {
    plan,
    applicationId: 'MWS',
    language,
    providerType: kindOf(providers[0]),
    compareType: 'provider',
    partyId,
    ...(term?.type === 'procedure' && { procedureCode: term.code, hash }),
    ...(isRetail && { retail: true }),
    provider1,
    provider2,
    provider3,
  };
}

export const outOfStateCompareRequest = (
  providers: readonly ProviderFacts[],
  language: string,
  search: { hashValue?: string; billingCode?: string } | null,
): OutOfStateCompareRequest => ({
  applicationId: 'MWS',
  language,
  compareType: 'provider',
  hashValue: search?.hashValue ?? null,
  procedureCode: search?.billingCode ?? null,
  providers: providers.map(provider => ({
    ...keysOf(provider),
    providerType: String(provider.providerEntityType ?? ''),
    addressLine1: String(provider.addressLine1 ?? ''),
  })),
});
