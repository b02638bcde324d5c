import type { FivePartKeys, ProviderEntry } from '@/services/member/providerRecords';
import type { ReviewedProvider } from '@/services/member/reviews';

type Reviewed = Pick<
  ProviderEntry,
  'providerFivePartKeys' | 'ostrelaProviderMasterIdentifier' | 'ostrelaProviderLocationMasterIdentifier'
>;

/**
 * Under which keys the reviews of a provider are kept. Back ends write them in three ways. The ids of the national
 * directory are asked for only where reviews are kept under them too.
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
