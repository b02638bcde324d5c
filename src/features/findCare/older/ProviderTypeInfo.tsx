import { useSelector } from 'react-redux';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import PharmacyHomeDelivery from '../triage/PharmacyHomeDelivery';
import Specialty from '../triage/Specialty';
import { BY_MAIL } from './lists';
import { provider } from './search/state';

/** How members get the medicines that they have chosen last: no pharmacy around the corner has them. */
export default function ProviderTypeInfo() {
  useFindCareStart();
  const { subCategoryCode } = useSelector(provider.read);
  return subCategoryCode === BY_MAIL ? <PharmacyHomeDelivery /> : <Specialty />;
}
