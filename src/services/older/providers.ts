import type { ProviderCategory } from '../member/findCareChoices';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { ProviderResults } from './providerSearch';

const { get, post } = operationsOf('older');

type Lookup = Record<string, unknown>;

export interface SpecialityType {
  categoryCode: string;
  subCategoryCode: string;
  subCategoryName: string;
}

/** How the search is configured for the member's plan. */
export interface ProviderSearchSetUp {
  dentalCategoryCode?: string;
  smartSearch?: {
    /** Types of pharmacy that the plan doesn't have aren't searched for. */
    displayPharmacyTypeErrorBanner?: boolean;
    /** Addresses without their query. */
    smartSearchSuggestions?: string;
    closestLocation?: string;
  };
}

type Languages = Envelope<{ languageList: { value: string; label: string }[] }>;

/** The filters for a search, and what the member looks up or saves about a provider. */
export const providerOperations = {
  getConfig: get<void, Envelope<ProviderSearchSetUp>>('/opd/config'),
  getCareTypes: post<Lookup, Envelope<{ planCategoryList: ProviderCategory[] }>>('/opd/careTypes', 'request'),
  getSpecialityTypes: post<Lookup, Envelope<{ planSubCategoryList: SpecialityType[] }>>(
    '/opd/specialityTypes',
    'request',
  ),
  getDoctorLanguage: post<Lookup, Languages>('/opd/doctorLanguages', 'request'),
  getStaffLanguage: post<Lookup, Languages>('/opd/staffLanguages', 'request'),
  postNetworkList: post<Lookup, Envelope<{ memberNetworkList: { networkCode: string }[] }>>(
    '/opd/networks',
    'request',
  ),
  getHomeCoordinatesSearch: post<Lookup, Envelope<{ latitude: number; longitude: number }>>(
    '/opd/homeCoordinates',
    'request',
  ),
  getDoctorDetail: post<Lookup, unknown>('/opd/details', 'request'),
  getReviewSummary: post<Lookup, unknown>('/opd/reviewSummary', 'request'),
  getReviewSummaryList: post<Lookup, unknown>('/opd/reviewSummaryList', 'request'),
  getSavedProviderList: post<Lookup, ProviderResults>('/opd/savedProviders', 'request'),
  getSavedProvider: post<Lookup, unknown>('/opd/saveProvider', 'request'),
  getUnSavedProvider: post<Lookup, Record<string, unknown>>('/opd/unSaveProvider', 'request'),
  postProviderZerozuz: post<Lookup, Envelope<unknown>>('/opd/zerozuz', 'request'),
} satisfies Record<string, Operation>;
