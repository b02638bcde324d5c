import { useSelector } from 'react-redux';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import PharmacyHomeDelivery from '../triage/PharmacyHomeDelivery';
import Specialty from '../triage/Specialty';
import { BY_MAIL } from './lists';
import { provider } from './search/state';

/** Explains how to get the medicines that the member has chosen, because local pharmacies don't have them. */
export default function ProviderTypeInfo() {
  useFindCareStart();
  const { subCategoryCode } = useSelector(provider.read);
  return subCategoryCode === BY_MAIL ? <PharmacyHomeDelivery /> : <Specialty />;
}
