import { visitsOf } from '@/care/provider/marks';
import type { ProviderAddress, ProviderDetailsRecord } from '@/services/member/providerRecords';

/**
 * The provider's locations, with the current one first. Providers who only see patients by video can only be called.
 */
export function officesOf(provider: ProviderDetailsRecord): [ProviderAddress, ...ProviderAddress[]] {
  const [here = provider, ...others] = provider.address ?? [];
  return visitsOf(provider) === 'video'
    ? [{ telephoneNumber: here.telephoneNumber ?? provider.telephoneNumber }]
    : [here, ...others];
}
