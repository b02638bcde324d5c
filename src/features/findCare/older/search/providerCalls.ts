/*
 * Describes the older platform's provider requests as data, which state.ts merges into the
 * `provider` slice. An entry names its three actions, the state keys they fill, the service to
 * ask, the test an answer must pass and how a failure is treated. Two entries go on to a second
 * request through `after`: a location search leads to the doctor's details, and a removal leads to
 * a fresh list of saved providers.
 */
import { type LocationLookup, placeCalls } from '@/care/calls/placeCalls';
import { placeOperations } from '@/services/member/places';
import { providerOperations } from '@/services/older/providers';
import { getRoute } from '@/services/platform';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { isRecord, type SavedProvider } from './answers';

/**
 * These two creators are made from the action type alone. The slice's own creators are built from
 * `providerCalls`, so importing them here would be circular. Renaming an entry below doesn't
 * change these strings.
 */
const sendDoctorDetailRequest = creatorOf<Record<string, unknown>>('SEND_DOCTOR_DETAIL_REQUEST');
const sendSavedProviderListRequest = creatorOf<Record<string, unknown>>('SEND_SAVED_PROVIDER_LIST_REQUEST');

export interface UnsavedProvider extends SavedProvider {
  /**
   * Needed only by the `after` step of the removal. `sends` takes it out before the service is
   * asked.
   */
  networkCodeList?: readonly string[] | null;
}

/**
 * `as const` keeps 'problem' a literal type for the `satisfies` check at the end. An entry that
 * differs adds its own fields after the spread.
 */
const plain = { passes: isRecord, fails: 'problem' } as const;

/** Calls for the older platform's providers: their locations, details, and which of them the member has saved. */
export const providerCalls = {
  getHomeLocationCoordinatesData: {
    request: 'getHomeLocationCoordinatesRequest',
    success: 'getHomeLocationCoordinatesSuccess',
    failure: 'getHomeLocationCoordinatesFailure',
    keys: ['homeLocationFetching', 'homeLocationData', 'homeLocationError'],
    // A function chooses the operation here, so the route is read when it is called, not when the
    // module loads.
    service: () =>
      getRoute() === 'digital'
        ? placeOperations.getHomeCoordinatesSearch
        : providerOperations.getHomeCoordinatesSearch,
    passes: 'ok+innerData',
    gives: 'innerData',
    fails: 'problem',
  },
  getClosestLocationFiltered: { ...placeCalls.getClosestLocationFiltered, fails: 'nothing' },
  getLocationSearch: {
    ...placeCalls.getLocationSearch,
    keys: ['fetchLocationFetching', 'fetchLocationData', 'fetchLocationError'],
    fails: 'problem',
    // The answer of the location search is itself the address key. The location's id comes from
    // the original request, which must hold `fetchProviderLocationRequestData`. `searchData` may
    // be missing, and then `networkList` is undefined.
    after: (addressKey: unknown, { searchData, fetchProviderLocationRequestData }: LocationLookup) => [
      sendDoctorDetailRequest({
        language: 'EN',
        locationProviderKey: fetchProviderLocationRequestData.id,
        addressKey,
        networkList: searchData?.networkCodeList,
        planCode: '',
      }),
    ],
  },
  sendDoctorDetailRequest: {
    request: 'sendDoctorDetailRequest',
    success: 'sendDoctorDetailSuccess',
    failure: 'sendDoctorDetailFailure',
    keys: ['doctorDetailFetching', 'doctorDetail', 'doctorDetailError'],
    service: providerOperations.getDoctorDetail,
    ...plain,
  },
  requestReviewSummary: {
    request: 'requestReviewSummary',
    success: 'successReviewSummary',
    failure: 'failureReviewSummary',
    keys: ['reviewSummaryFetching', 'reviewSummary', 'reviewSummaryError'],
    service: providerOperations.getReviewSummary,
    ...plain,
  },
  requestReviewSummaryList: {
    request: 'requestReviewSummaryList',
    success: 'successReviewSummaryList',
    failure: 'failureReviewSummaryList',
    keys: ['reviewSummaryListFetching', 'reviewSummaryList', 'reviewSummaryListError'],
    service: providerOperations.getReviewSummaryList,
    ...plain,
  },
  zerozuzRequest: {
    request: 'zerozuzRequest',
    success: 'zerozuzSuccess',
    failure: 'zerozuzFailure',
    keys: ['zerozuzFetching', 'zerozuzData', 'zerozuzError'],
    service: providerOperations.postProviderZerozuz,
    ...plain,
    gives: 'innerData',
  },
  sendSavedProviderRequest: {
    request: 'sendSavedProviderRequest',
    success: 'sendSavedProviderSuccess',
    failure: 'sendSavedProviderFailure',
    keys: [null, 'savedProviderSuccess', 'savedProviderError', 'savedProviderRequest'],
    service: providerOperations.getSavedProvider,
    sends: (provider: SavedProvider) => provider,
    writes: 'sets',
    ...plain,
  },
  sendUnSavedProviderRequest: {
    request: 'sendUnSavedProviderRequest',
    success: 'sendUnSavedProviderSuccess',
    failure: 'sendUnSavedProviderFailure',
    keys: [null, 'unSavedProviderSuccess', 'unSavedProviderError', 'unSavedProviderRequest'],
    service: providerOperations.getUnSavedProvider,
    // Leaves a copy without the codes: `{ providerKey: 'p', locationKey: '1', networkCodeList:
    // ['A'] }` is sent as `{ providerKey: 'p', locationKey: '1' }`. The request itself stays whole
    // for `after`.
    sends: ({ networkCodeList: _codes, ...provider }: UnsavedProvider) => provider,
    writes: 'sets',
    ...plain,
    // `networkList` stands last so that it wins over a field of that name in the answer. A null
    // answer spreads to nothing, and null or missing codes become an empty list.
    after: (answer: Record<string, unknown> | null, { networkCodeList }: UnsavedProvider) => [
      sendSavedProviderListRequest({ ...answer, networkList: networkCodeList ?? [] }),
    ],
  },
} as const satisfies Record<string, Call>;
