/*
 * Tells by the category code whether a provider counts as a pharmacy.
 */
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

const PHARMACIES = ['06', '07'];

export const isPharmacy = ({ providerTypeCategoryCode = '' }: ProviderDetailsRecord) =>
  PHARMACIES.includes(providerTypeCategoryCode);
