import { PHARMACIES } from '@/care/kinds/codes';
import type { SuggestedTerm } from '@/services/member/findCareChoices';
import type { OlderSearch } from './search/state';
import { provider } from './search/state';

const { calls } = provider;

/** The older platform's lists of providers, with the calls that load them. */
export const LISTS = {
  DOCTORLIST: calls.sendProviderSearchRequest,
  PHARMACY: calls.sendPharmacySearchRequest,
  URGENTCARE: calls.sendUrgentSearchRequest,
  SAVEDPROVIDERLIST: calls.sendSavedProviderListRequest,
} as const;

export type ListKind = keyof typeof LISTS;

export const BY_MAIL = '999';
const RETAIL_PHARMACY = '700';
const STATE_GROUPS_LACK = ['702', '700', '701'];

/** Pharmacies have a search of their own, except for members over 65. */
export const kindOfList = ({ categoryCode, subCategoryCode, member }: OlderSearch): ListKind =>
  categoryCode === PHARMACIES &&
  subCategoryCode === RETAIL_PHARMACY &&
  member?.visibilityRules?.segment !== 'O65'
    ? 'PHARMACY'
    : 'DOCTORLIST';

/** False for searches that the plan doesn't include, and without any networks, because nobody would be found. */
export function isOffered(
  { networkCodeList, categoryCode, subCategoryCode = '' }: OlderSearch,
  isStateGroup = false,
) {
  const isMedicine = categoryCode === PHARMACIES || STATE_GROUPS_LACK.includes(subCategoryCode);
  return Boolean(networkCodeList?.length) && !(isStateGroup && isMedicine);
}

/** Mail-order and specialty pharmacies have no list, but a page that explains how to get the medicines. */
export const isExplained = (categoryCode: string, subCategoryCode: string) =>
  (categoryCode === PHARMACIES && subCategoryCode === BY_MAIL) || subCategoryCode === '701';

/**
 * What a suggestion changes in the search. Its codes are sufficient, and its title must not be used as a provider's
 * name.
 */
export function wishesIn({ type, id = '', parent, specialties }: SuggestedTerm): Partial<OlderSearch> {
  if (parent === null) return { providerName: '', categoryCode: id, subCategoryCode: '' };
  if (parent === undefined) return {};
  return {
    providerName: '',
    categoryCode: parent,
    subCategoryCode: type === 'condition' ? 'All' : id,
    conditionSpecialtyList: specialties?.length ? specialties : [],
  };
}

const MOST = 12;

/** As many suggestions as there is room for. Specialties and conditions take precedence over people. */
export function displayData<Person, Term>(
  people: readonly Person[],
  specialties: readonly Term[],
  conditions: readonly Term[],
) {
  const left = MOST - specialties.length - conditions.length;
  return {
    providerList: left > 0 ? people.slice(0, left) : [],
    specialitiesList: specialties.slice(0, MOST - 1),
    conditionsList: conditions.slice(0, MOST - 1),
  };
}
