import { useStore } from 'react-redux';
import type { PlaceCheck } from '@/services/member/places';
import { ask } from '@/slices/flowMiddleware';
import { myCareTeam } from '../state';

/** What is known of a place: nothing where there is none of this name, `isLost` when nobody answered. */
type Checked = (PlaceCheck & { isLost?: boolean }) | undefined;

const UNKNOWN_PLACE = 404;

/** Without anything that names it, there is no such place. */
const knownPlace = (place: PlaceCheck | undefined): Checked => {
  if (!place) return { isLost: true };
  return place.state || place.county || place.city || place.zipCode ? place : undefined;
};

/** Tells whether a place lies outside of the plan's state. Nobody is asked twice in a row about the same one. */
export function useStateCheck() {
  const store = useStore<object>();
  return async (address: string): Promise<Checked> => {
    const held = myCareTeam.read(store.getState());
    // A failure leaves the answer about the place before.
    const isKnown =
      held.locationStateIndexRequest?.address === address &&
      !held.locationStateIndexFetching &&
      !held.locationStateIndexError;
    if (isKnown && held.locationStateIndexSuccess) return knownPlace(held.locationStateIndexSuccess.data);
    const request = myCareTeam.actions.actionGetLocationStateIndexRequest({ zipCode: '', address });
    const outcome = await ask(store, request);
    if (outcome.ended === 'succeeded') return knownPlace(outcome.answer?.data);
    const failure = outcome.ended === 'failed' && outcome.failure;
    return failure && failure.response?.status === UNKNOWN_PLACE ? undefined : { isLost: true };
  };
}
