import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isPharmacy } from './isPharmacy';

/** What the price beside a provider is for. Nobody visits a pharmacy as they visit a doctor. */
export function usePaidFor(provider: ProviderDetailsRecord | undefined, procedure?: string) {
  const texts = useTexts('providerSearch');
  if (procedure) return procedure;
  if (provider?.isPharmacy) return texts.forMedicine;
  if (provider?.providerEntityType !== 'Facility') return texts.forOfficeVisit;
  // Lists don't tell which kind of place it is.
  return provider.providerTypeCategoryCode && !isPharmacy(provider) ? texts.forVisit : undefined;
}
