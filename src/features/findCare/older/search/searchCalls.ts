/*
 * Describes the requests behind the older platform's lists, details and suggestions. The provider,
 * pharmacy and urgent care searches share the keys `fetching`, `data`, `error` and `searched`, so
 * a new search replaces the results of the one before. Details, suggestions and the saved list
 * have keys of their own and leave those results alone. Before a provider or pharmacy search is
 * sent, `preferring` adds the employer's fields to it.
 */
import { type ProviderSearchRequest, providerSearchOperations } from '@/services/older/providerSearch';
import { providerOperations } from '@/services/older/providers';
import type { Call } from '@/slices/call';
import { isRecord, numbered } from './answers';

/** The state of the search page, including which page it is. */
export interface OlderSearch extends ProviderSearchRequest {
  /**
   * The two names are the values that `preferredOn` tells apart. Because of `string`, the type
   * checker accepts a misspelt one, which then counts as not preferred.
   */
  sceneKey?: 'ProviderSearch' | 'AdvanceSearch' | string;
  prefProviderEnabled?: boolean;
  prefProviderAdvSrchEnabled?: boolean;
  defaultContract?: ProviderSearchRequest['defaultContract'] & { groupIpa?: number | string };
}

/** The only employer with preferred providers of its own. */
const PREFERRED_ASSOCIATION = '202';

/**
 * The spread comes first so that the two derived fields win over values already in the search.
 * With `isPreferred` true, a `groupIpa` of 202 gives the number '202' and 203 gives ''. An
 * undefined `isPreferred` becomes false.
 */
function preferring(search: OlderSearch, isPreferred = false): ProviderSearchRequest {
  // `groupIpa` may be a number or a string, so it is turned into text before the strict
  // comparison. A missing contract gives ''.
  const association = String(search.defaultContract?.groupIpa ?? '');
  return {
    ...search,
    employerPreferredProvider: isPreferred,
    employerPreferredProviderIPANumber:
      isPreferred && association === PREFERRED_ASSOCIATION ? association : '',
  };
}

/**
 * Each of the two pages has its own switch, and any other `sceneKey` gives false. An unset switch
 * gives undefined, which `preferring` turns into false.
 */
const preferredOn = ({ sceneKey, prefProviderEnabled, prefProviderAdvSrchEnabled }: OlderSearch) =>
  sceneKey === 'ProviderSearch'
    ? prefProviderEnabled
    : sceneKey === 'AdvanceSearch' && prefProviderAdvSrchEnabled;

/**
 * An answer that isn't a record, such as the text of a web page, ends as a failure even with
 * status 200.
 */
const found = { passes: isRecord, gives: numbered, fails: 'problem' } as const;

/** The older platform's searches. They all store their results in the same place. */
export const searchCalls = {
  sendProviderSearchRequest: {
    request: 'sendProviderSearchRequest',
    success: 'sendProviderSearchSuccess',
    failure: 'sendProviderSearchFailure',
    keys: ['fetching', 'data', 'error', 'searched'],
    service: providerSearchOperations.postProviderSearch,
    // Unlike the pharmacy search, this one follows `prefProviderEnabled` whatever the `sceneKey`
    // is.
    sends: (search: OlderSearch) => preferring(search, search.prefProviderEnabled),
    ...found,
  },
  sendPharmacySearchRequest: {
    request: 'sendPharmacySearchRequest',
    success: 'sendPharmacySearchSuccess',
    failure: 'sendPharmacySearchFailure',
    keys: ['fetching', 'data', 'error', 'searched'],
    service: providerSearchOperations.postPharmacySearch,
    sends: (search: OlderSearch) => preferring(search, preferredOn(search)),
    ...found,
  },
  sendUrgentSearchRequest: {
    request: 'sendUrgentSearchRequest',
    success: 'sendUrgentSearchSuccess',
    failure: 'sendUrgentSearchFailure',
    keys: ['fetching', 'data', 'error', 'searched'],
    service: providerSearchOperations.postUrgentSearch,
    ...found,
  },
  getProviderDetailData: {
    request: 'fetchProviderDetailsRequest',
    success: 'fetchProviderDetailsRequestSuccess',
    failure: 'fetchProviderDetailsRequestFailure',
    keys: ['providerDetailsFetching', 'providerDetails', 'providerDetailsError'],
    service: providerSearchOperations.postProviderSearch,
    passes: isRecord,
    fails: 'problem',
  },
  getSmartSearch: {
    request: 'smartSearchRequest',
    success: 'smartSearchSuccess',
    failure: 'smartSearchFailure',
    keys: ['smartSearchFetching', 'smartSearchData', 'smartSearchError', 'smartSearchRequestData'],
    service: providerSearchOperations.getSmartSearch,
    passes: isRecord,
    fails: 'problem',
  },
  sendSavedProviderListRequest: {
    request: 'sendSavedProviderListRequest',
    success: 'sendSavedProviderListSuccess',
    failure: 'sendSavedProviderListFailure',
    keys: [
      'savedProviderListFetching',
      'savedProviderListAnswer',
      'savedProviderListError',
      'savedProviderListRequest',
    ],
    service: providerOperations.getSavedProviderList,
    ...found,
  },
} as const satisfies Record<string, Call>;
