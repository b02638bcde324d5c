import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('member');
const { get: search } = operationsOf('search');

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface ClosestLocationRequest extends Partial<Coordinates> {
  distance?: number;
  id?: string;
  name?: string;
  /** Separated by commas. */
  networks?: string;
  npi?: string;
}

/** The location of a place, for a search that needs to know whether it is outside the plan's own state. */
export interface PlaceCheck {
  isOutOfState?: boolean;
  state?: string;
  county?: string;
  city?: string;
  zipCode?: string;
}

export const placeOperations = {
  /** Returns the provider's address key, or -1 if none of their locations is nearby. */
  getClosestLocationFiltered: search<ClosestLocationRequest, string | number>(
    '/closest-location-filtered',
    eachSent('distance', 'id', 'latitude', 'longitude', 'name', 'networks', 'npi'),
  ),
  getLocationStateIndex: post<{ zipCode: string; address: string }, Envelope<PlaceCheck>>(
    '/pss/providers/lookup/locationState?{tx}',
    'request',
  ),
  getGeocodeCoordinates: get<{ address: string }, Coordinates>(
    '/pss/providers/lookup/geocode?{tx}',
    'request',
  ),
  getHomeCoordinatesSearch: post<Record<string, unknown>, Envelope<Coordinates>>(
    '/pss/providers/lookup/homeCoordinates?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
