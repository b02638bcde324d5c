import { type ClosestLocationRequest, placeOperations } from '@/services/member/places';
import { providerSearchOperations } from '@/services/older/providerSearch';
import type { Call } from '@/slices/call';
import { explained } from './answers';

/** A provider picked from the suggestions, and the configured address for looking up places. */
export interface LocationLookup {
  searchData?: {
    configData?: { smartSearch?: { closestLocation?: string } } | null;
    networkCodeList?: readonly string[];
  };
  fetchProviderLocationRequestData: Required<
    Pick<ClosestLocationRequest, 'distance' | 'id' | 'latitude' | 'longitude'>
  >;
}

const lookupOf = ({ searchData, fetchProviderLocationRequestData }: LocationLookup) => ({
  ...fetchProviderLocationRequestData,
  url: searchData?.configData?.smartSearch?.closestLocation ?? '',
});

/** Calls for the place of the search and the locations of providers. */
export const placeCalls = {
  getLocationStateIndex: {
    request: 'actionGetLocationStateIndexRequest',
    success: 'actionGetLocationStateIndexSuccess',
    failure: 'actionGetLocationStateIndexFailure',
    keys: [
      'locationStateIndexFetching',
      'locationStateIndexSuccess',
      'locationStateIndexError',
      'locationStateIndexRequest',
    ],
    service: placeOperations.getLocationStateIndex,
    fails: explained,
  },
  getGeocodeCoordinatesData: {
    request: 'getGeocodeCoordinatesRequest',
    success: 'getGeocodeCoordinatesSuccess',
    failure: 'getGeocodeCoordinatesFailure',
    keys: ['geocodeFetching', 'geocodeData', 'geocodeError', 'geocodeDataRequest'],
    service: placeOperations.getGeocodeCoordinates,
    passes: 'ok+body',
  },
  getClosestLocationFiltered: {
    request: 'closestLocationFilteredRequest',
    success: 'closestLocationFilteredSuccess',
    failure: 'closestLocationFilteredFailure',
    keys: [
      'closestLocationFilteredFetching',
      'closestLocationFilteredSuccess',
      'closestLocationFilteredError',
      'closestLocationFilteredRequest',
    ],
    service: placeOperations.getClosestLocationFiltered,
    passes: 'ok+body not -1',
  },
  getLocationSearch: {
    request: 'fetchLocationRequest',
    success: 'fetchLocationSuccess',
    failure: 'fetchLocationFailure',
    keys: ['fetchLocationFetching', 'fetchLocationSuccess', 'fetchLocationError'],
    service: providerSearchOperations.getClosestLocation,
    sends: lookupOf,
  },
} as const satisfies Record<string, Call>;
