import type { FivePartKeys, ProviderEntry } from '@/services/member/providerRecords';
import type { ReviewedProvider } from '@/services/member/reviews';

type Reviewed = Pick<
  ProviderEntry,
  'providerFivePartKeys' | 'ostrelaProviderMasterIdentifier' | 'ostrelaProviderLocationMasterIdentifier'
>;

/**
 * The keys under which a provider's reviews may be stored, because back ends write them in three ways. Ids of the
 * national directory are only included if reviews are stored under them too.
 */
export function reviewKeysOf(
  provider: Reviewed,
  hidePRPFlag: string,
  keys: FivePartKeys | undefined = provider.providerFivePartKeys,
): ReviewedProvider {
  const association = keys?.providerInfo?.ostrelAssociationKey;
  const inDirectory = hidePRPFlag === 'FALSE';
  const idIn = (name: 'ostrelaProviderMasterIdentifier' | 'ostrelaProviderLocationMasterIdentifier') =>
    (inDirectory && (keys?.[name] ?? provider[name])) || null;
  return {
    planCode: association?.planCode ?? keys?.planCode ?? keys?.providerPlanCode ?? null,
    productId: association?.productIdentifier ?? keys?.productIdentifier ?? keys?.providerProductCode ?? null,
    sequenceNumber: keys?.ostrelaProviderIdentifier ?? keys?.providerSequenceNo ?? null,
    providerNumberSuffix: keys?.providerNumberSuffix ?? null,
    providerNumber:
      association?.planProviderIdentifier ?? keys?.planProviderIdentifier ?? keys?.providerNumber ?? null,
    ostrelaProviderMasterIdentifier: idIn('ostrelaProviderMasterIdentifier'),
    ostrelaProviderLocationMasterIdentifier: idIn('ostrelaProviderLocationMasterIdentifier'),
  };
}
