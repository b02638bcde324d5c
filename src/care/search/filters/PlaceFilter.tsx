import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useChosenPlace } from '@/care/place/useChosenPlace';
import { myCareTeam } from '@/care/state';
import { sendEvent } from '@/services/analytics';

const COUNTED = {
  'city/zip': 'user entered different address',
  currentLocation: 'user successfully updated current locationcurrentLocation',
  homeLocation: 'user successfully updated home locationhomeLocation',
};

/**
 * The filters start from the member's home. Members who searched elsewhere can return there with one press, even after
 * the filters have closed.
 */
export function PlaceFilter() {
  const { dispatch, getState } = useStore<object>();
  const { place, goHome } = useChosenPlace();
  const begin = useEffectEvent(() => {
    if (!goHome) return;
    const { placeBeforeFilters } = myCareTeam.read(getState());
    const before = place?.selectedLocation === 'homeLocation' ? placeBeforeFilters : place;
    goHome();
    dispatch(myCareTeam.actions.changePlaceBeforeFilters(before));
  });
  useEffect(() => begin(), []);
  return <PlaceLine onNamed={way => sendEvent('find care scenario', 'advance search', COUNTED[way])} />;
}
