import { useFindCareStart } from '@/care/search/useFindCareStart';
import PharmacyHomeDelivery from '../triage/PharmacyHomeDelivery';
import Specialty from '../triage/Specialty';
import { BY_MAIL } from './lists';

/** Explains how to get the medicines that the member has chosen, because local pharmacies don't have them. */
export default function ProviderTypeInfo({ subCategoryCode }: { subCategoryCode?: string }) {
  useFindCareStart();
  return subCategoryCode === BY_MAIL ? <PharmacyHomeDelivery /> : <Specialty />;
}
