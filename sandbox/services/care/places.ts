/*
 * Answers questions about places: the closest office of a provider, the state and city of an
 * address, and its coordinates. Most of them turn a text into a place with placeNamed and refuse
 * what it doesn't find, while the search for an office answers -1 instead.
 */
import { placeOperations } from '../../../src/services/member/places';
import { answer, refuse } from '../../answering';
import { homeAddress, numberIn, textIn } from '../../care/asking';
import { providerOf } from '../../care/providers';
import { nearestOffice, placeNamed } from '../../care/search/places';
import { addressNear } from '../../town/plan';
import { HOME_STATE } from '../../town/streets';

const NONE_NEAR = -1;

/**
 * Throws for an unknown place, so callers get two coordinates or no answer at all. The older
 * search relies on this too.
 */
export const positionOf = (address: unknown) => {
  const place = placeNamed(textIn(address));
  if (!place) throw refuse(404, 'No such place');
  const { latitude, longitude } = place;
  return { latitude, longitude };
};

answer(placeOperations, {
  getClosestLocationFiltered: ({ request }) => {
    const provider = providerOf(request.id);
    const [latitude, longitude] = [numberIn(request.latitude), numberIn(request.longitude)];
    if (!provider) return NONE_NEAR;
    const from =
      latitude === undefined || longitude === undefined ? undefined : addressNear(latitude, longitude);
    // Without both coordinates there is no starting point, and missing miles count as 0. Without a
    // distance there is no limit.
    const { office, miles = 0 } = nearestOffice(provider, from);
    return miles <= (numberIn(request.distance) ?? Infinity) ? office.key : NONE_NEAR;
  },
  getLocationStateIndex: ({ request }) => {
    // The address wins over the zip code if both are sent.
    const place = placeNamed(textIn(request.address) ?? textIn(request.zipCode));
    if (!place) throw refuse(404, 'No such place');
    const { state, city, zipCode } = place;
    return { data: { isOutOfState: state !== HOME_STATE, state, city, zipCode, county: city } };
  },
  getGeocodeCoordinates: ({ request }) => positionOf(request.address),
  getHomeCoordinatesSearch: call => ({ data: positionOf(homeAddress(call)) }),
});
