/*
 * Holds the older search's state in one slice: the member's choices, the results and the saved
 * providers. The calls of three modules are merged into it, and they bring further state keys such
 * as `data` and `savedProviderRequest`. In the last argument, an action either names the field it
 * sets or has a function that returns the changed fields. Saving and removing a provider change
 * the results on request, and the failure functions use what the state has kept to undo that.
 */
import type { FoundProviders, ProviderResults } from '@/services/older/providerSearch';
import type { ServiceResponse } from '@/services/response';
import { makeSlice } from '@/slices/makeSlice';
import { type SavedProvider, withMark, without } from './answers';
import { choiceCalls } from './choiceCalls';
import { providerCalls, type UnsavedProvider } from './providerCalls';
import { searchCalls } from './searchCalls';

export { keptProviders, searchdata } from './keptProviders';
export type { OlderSearch } from './searchCalls';

/**
 * The category at the start. `useOlderStart` returns to the same value with a literal of its own,
 * so the two must change together.
 */
const EVERYWHERE = 'ALL';

/**
 * The part of the state that the functions for saving and removing read. `data` and the two
 * requests come from the keys of the calls, not from the initial state below.
 */
interface Kept {
  data: ProviderResults | null;
  savedproviderlist: FoundProviders | null;
  savedBefore: FoundProviders | null;
  savedProviderRequest: SavedProvider | null;
  unSavedProviderRequest: UnsavedProvider | null;
}

/**
 * The networks lie two levels deep: the response has `data`, and so does the body inside it.
 */
type Networks = ServiceResponse<{ data?: { memberNetworkList?: { networkCode: string }[] } }>;

/** The search for doctors on the older platform. The doctor match uses the same place. */
export const provider = makeSlice(
  'provider',
  {
    state: {
      categoryCode: EVERYWHERE,
      subCategoryCode: '',
      providerName: '',
      careType: '',
      specialityType: '',
      currentLocation: 'Unknown' as unknown,
      /** 0 or "" if there is no position. */
      latitude: 0 as number | string,
      longitude: 0 as number | string,
      address: '',
      homeAddress: '',
      searchRange: 20,
      start: 1,
      end: 30,
      providerKey: null as string | null,
      addressKey: null as string | number | null,
      showUrgentCareBanner: false,
      prefProviderEnabled: false,
      overlayVisible: false,
      networkCodeList: [] as readonly string[],
      savedproviderlist: null as FoundProviders | null,
      savedBefore: null as FoundProviders | null,
    },
    calls: { ...searchCalls, ...choiceCalls, ...providerCalls },
    // Finding care on the digital platform also looks up places, but with different answers.
    private: [
      'closestLocationFilteredRequest',
      'closestLocationFilteredSuccess',
      'closestLocationFilteredFailure',
      'fetchLocationRequest',
      'fetchLocationSuccess',
      'fetchLocationFailure',
    ],
    // The doctor match uses the same place as this search. The others are used by rows and headers of other pages.
    shared: [
      'changeCurrentLocation',
      'changeLatitude',
      'changeLongitude',
      'changeAddress',
      'changeHomeAddress',
      'changeSearchRange',
      'changeCategoryCode',
      'changeProviderName',
    ],
  },
  {
    changeCategoryCode: 'categoryCode',
    changeSubCategoryCode: 'subCategoryCode',
    changeProviderName: 'providerName',
    changeCareType: 'careType',
    changeSpecialityType: 'specialityType',
    changeCurrentLocation: 'currentLocation',
    changeLatitude: 'latitude',
    changeLongitude: 'longitude',
    changeAddress: 'address',
    changeHomeAddress: 'homeAddress',
    changeSearchRange: 'searchRange',
    changeEnd: 'end',
    changeProviderKey: 'providerKey',
    changeAddressKey: 'addressKey',
    changeUrgentCareBanner: 'showUrgentCareBanner',
    changePrefProvider: 'prefProviderEnabled',
    changeOverlayVisible: 'overlayVisible',
    changeClosestLocationError: 'closestLocationFilteredError',

    // A missing list becomes an empty one, so an empty `networkCodeList` doesn't tell whether the
    // networks have been loaded. `useOlderSearch` therefore looks at `pdmNetworksList` instead.
    sendNetworkListSuccess: ({ data }: Networks) => ({
      networkCodeList: (data?.data?.memberNetworkList ?? []).map(({ networkCode }) => networkCode),
    }),
    // Keeps the inner list apart from the stored answer, because a removal edits this field. A
    // null answer empties it.
    sendSavedProviderListSuccess: (answer: ProviderResults | null) => ({
      savedproviderlist: answer?.data ?? null,
    }),

    /** The heart changes as soon as the member presses it, and back if the change is refused. */
    sendSavedProviderRequest: (saved: SavedProvider, { data }: Kept) => ({
      data: withMark(data, saved, true),
    }),
    // A failure brings only the problem, so the provider to unmark is taken from the request held
    // in the state.
    sendSavedProviderFailure: (_problem: string, { data, savedProviderRequest }: Kept) => ({
      data: withMark(data, savedProviderRequest ?? {}, false),
    }),
    // All three fields are worked out from the state before the removal, so `savedBefore` still
    // contains the provider that `without` takes out. It holds one list, that of the latest
    // removal.
    sendUnSavedProviderRequest: (saved: UnsavedProvider, { data, savedproviderlist }: Kept) => ({
      data: withMark(data, saved, false),
      savedproviderlist: without(savedproviderlist, saved),
      savedBefore: savedproviderlist,
    }),
    // Puts the earlier list back whole instead of adding the provider again, which keeps its place
    // and its details.
    sendUnSavedProviderFailure: (_problem: string, { data, savedBefore, unSavedProviderRequest }: Kept) => ({
      data: withMark(data, unSavedProviderRequest ?? {}, true),
      savedproviderlist: savedBefore,
    }),
  },
);
