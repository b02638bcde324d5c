import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isPharmacy } from './isPharmacy';

/** What the price next to a provider is for. Undefined for pharmacies, which have no visits. */
export function usePaidFor(provider: ProviderDetailsRecord | undefined, procedure?: string) {
  const texts = useTexts('providerSearch');
  if (procedure) return procedure;
  if (provider?.isPharmacy) return texts.forMedicine;
  if (provider?.providerEntityType !== 'Facility') return texts.forOfficeVisit;
  // Lists don't include the kind of place.
  return provider.providerTypeCategoryCode && !isPharmacy(provider) ? texts.forVisit : undefined;
}
