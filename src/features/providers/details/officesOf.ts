import { visitsOf } from '@/care/provider/marks';
import type { ProviderAddress, ProviderDetailsRecord } from '@/services/member/providerRecords';

/** Where members go to a provider, the place on show first. Who sees patients by video alone can only be called. */
export function officesOf(provider: ProviderDetailsRecord): [ProviderAddress, ...ProviderAddress[]] {
  const [here = provider, ...others] = provider.address ?? [];
  return visitsOf(provider) === 'video'
    ? [{ telephoneNumber: here.telephoneNumber ?? provider.telephoneNumber }]
    : [here, ...others];
}
