import { useSelector, useStore } from 'react-redux';
import { getPlanKind } from '@/member/plan/memberFlags';
import type { PlaceCheck } from '@/services/member/places';
import { ask } from '@/slices/flowMiddleware';
import { myCareTeam } from '../state';

/** What is known about a place: undefined if no such place exists, `isLost` if there was no answer. */
type Checked = (PlaceCheck & { isLost?: boolean }) | undefined;

const UNKNOWN_PLACE = 404;

/** An answer without any place names means that no such place exists. */
const knownPlace = (place: PlaceCheck | undefined, hasNetwork: boolean): Checked => {
  if (!place) return { isLost: true };
  const isKnown = place.state || place.county || place.city || place.zipCode;
  return isKnown ? { ...place, isOutOfState: hasNetwork && place.isOutOfState } : undefined;
};

/**
 * Returns a function that checks whether a place is outside the state in which the plan has its network, if it has one.
 * Repeated checks of the same place reuse the answer.
 */
export function useStateCheck() {
  const store = useStore<object>();
  const hasNetwork = useSelector(getPlanKind) !== 'supplement';
  return async (address: string): Promise<Checked> => {
    const held = myCareTeam.read(store.getState());
    // After a failure, the stored answer still belongs to the previous place.
    const isKnown =
      held.locationStateIndexRequest?.address === address &&
      !held.locationStateIndexFetching &&
      !held.locationStateIndexError;
    if (isKnown && held.locationStateIndexSuccess)
      return knownPlace(held.locationStateIndexSuccess.data, hasNetwork);
    const request = myCareTeam.actions.actionGetLocationStateIndexRequest({ zipCode: '', address });
    const outcome = await ask(store, request);
    if (outcome.ended === 'succeeded') return knownPlace(outcome.answer?.data, hasNetwork);
    const failure = outcome.ended === 'failed' && outcome.failure;
    return failure && failure.response?.status === UNKNOWN_PLACE ? undefined : { isLost: true };
  };
}
