import { FACILITIES, PHARMACIES } from '@/care/kinds/codes';
import type { FoundProviders, OlderProvider, ProviderResults } from '@/services/older/providerSearch';
import type { SpecialityType } from '@/services/older/providers';
import type { ServiceResponse } from '@/services/response';

/** If the server returns a web page instead of data, that is a failure, even with a success status. */
export const isRecord = ({ ok, data }: ServiceResponse<unknown>) =>
  ok && (data === undefined || typeof data === 'object');

/** Adds an entry for all types or for home delivery, which the back end's list lacks. */
export function withWholeCategory(types: readonly SpecialityType[], categoryCode?: string): SpecialityType[] {
  if (categoryCode === PHARMACIES)
    return [...types, { categoryCode: PHARMACIES, subCategoryCode: '999', subCategoryName: 'Home Delivery' }];
  const subCategoryName = categoryCode === FACILITIES ? 'All-Hospitals/Facilities' : 'All';
  return [{ categoryCode: 'ALL', subCategoryCode: '', subCategoryName }, ...types];
}

interface SpokenLanguage {
  value: string;
  label: string;
}

const ASKED_FOR_MOST = ['english', 'spanish', 'creole', 'french', 'german', 'italian'];

/** Puts the most requested languages first. They also stay in their usual place in the list. */
export function inOrderOfDemand(languages: readonly SpokenLanguage[]): SpokenLanguage[] {
  const all = [{ value: '', label: 'No Preference' }, ...languages];
  ASKED_FOR_MOST.forEach((name, place) => {
    const language = all.find(({ label }) => label?.toLowerCase() === name);
    if (language) all.splice(place, 0, language);
  });
  return all;
}

/** Numbers the providers, so that lists can identify them. */
export const numbered = ({ data }: ServiceResponse<ProviderResults>): ProviderResults | null => {
  const providers = data?.data?.providerList;
  if (!data || !providers) return data ?? null;
  return {
    ...data,
    data: { ...data.data, providerList: providers.map((one, uniqueId) => ({ ...one, uniqueId })) },
  };
};

export interface SavedProvider {
  providerKey?: string;
  locationKey?: string;
}

const isSaved =
  ({ providerKey, locationKey }: SavedProvider) =>
  (provider: OlderProvider) =>
    provider.providerKey === providerKey && provider.providerLocationKey === locationKey;

/** Updates the results when the member saves or removes a provider at one place. */
export function withMark(
  results: ProviderResults | null,
  saved: SavedProvider,
  isMyProvider: boolean,
): ProviderResults | null {
  if (!results) return null;
  const isMeant = isSaved(saved);
  const mark = (list: readonly OlderProvider[] | null | undefined) =>
    (list ?? []).map(provider => (isMeant(provider) ? { ...provider, isMyProvider } : provider));
  const places = (results.data?.providerLocationList ?? []).map(place =>
    place.providerList ? { ...place, providerList: mark(place.providerList) } : place,
  );
  return {
    ...results,
    data: {
      ...results.data,
      providerList: mark(results.data?.providerList),
      providerLocationList: places,
    },
  };
}

export const without = (list: FoundProviders | null, saved: SavedProvider): FoundProviders => {
  const isMeant = isSaved(saved);
  return {
    ...list,
    providerList: (list?.providerList ?? []).filter(provider => !isMeant(provider)),
    providerLocationList: (list?.providerLocationList ?? []).filter(place => !isMeant(place)),
  };
};
