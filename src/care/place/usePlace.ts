import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { sendEvent } from '@/services/analytics';
import { setting } from '@/session/olderSettings';
import type { SelectedLocation } from '../calls/searchState';
import { myCareTeam } from '../state';
import { beginChoice } from './beginChoice';
import { useChosenPlace } from './useChosenPlace';
import { useDevicePlace } from './useDevicePlace';
import { useHomeAddress } from './useHomeAddress';
import { useStateCheck } from './useStateCheck';

const { actions } = myCareTeam;

/**
 * Where the member searches: the place they named, else where they are, else their home. The device is asked once, and
 * a late answer never takes the place of something that the member chose meanwhile.
 */
export function usePlace() {
  const store = useStore<object>();
  const dispatch = useDispatch();
  const chosen = useChosenPlace();
  const check = useStateCheck();
  const isAnswered = useHomeAddress();
  const isOff = useSelector(
    (root: object) => myCareTeam.read(root).permissionSaved && !setting.read(root).geolocationEnabled,
  );
  const before = useSelector((root: object) => myCareTeam.read(root).placeBeforeFilters);
  const [isSettled, setSettled] = useState(false);
  const { place } = chosen;

  const apply = (next: SelectedLocation) => {
    beginChoice();
    chosen.choose(next);
  };
  const resetToDefaultLocation = () => {
    sendEvent('find care scenario', 'reset location', 'reset default location');
    chosen.goHome?.();
  };
  const goHome =
    chosen.goHome &&
    (() => {
      beginChoice();
      resetToDefaultLocation();
    });

  const { findMe, findFirst } = useDevicePlace(apply);
  const settle = useEffectEvent(async () => {
    if (place) return;
    await findFirst();
    setSettled(true);
  });
  useEffect(() => {
    void settle();
  }, []);

  const hasHome = goHome !== undefined;
  // Until the device answers, the member's home will do.
  const arrive = useEffectEvent(() => {
    if (!place) resetToDefaultLocation();
  });
  useEffect(() => {
    if (hasHome) arrive();
  }, [hasHome]);

  const address = place?.address;
  const learnMore = useEffectEvent((of: string) => {
    // Whoever is away from home is told so before they choose a doctor there.
    void check(of);
    const { geocodeDataRequest, geocodeData } = myCareTeam.read(store.getState());
    const isOnMap = geocodeDataRequest?.address === of && geocodeData;
    if (place?.selectedLocation !== 'currentLocation' && !isOnMap)
      dispatch(actions.getGeocodeCoordinatesRequest({ address: of }));
  });
  useEffect(() => {
    if (address) learnMore(address);
  }, [address]);

  /** Neither the device nor the account tells a place: the member has to name one. */
  const isUnknown = isSettled && !place && !hasHome && isAnswered;
  useEffect(() => {
    dispatch(actions.changePlaceMissing(isUnknown));
  }, [isUnknown, dispatch]);

  return {
    place,
    /** The member was asked, and the phone tells nothing. */
    isOff,
    isUnknown,
    goHome,
    /** Where the filters took the member away from. */
    before: before?.address === address ? null : before,
    goBack: () => before && apply(before),
    findMe,
    /** Takes over a place that the member has typed, once it is known. */
    async choose(typed: string) {
      const isNewest = beginChoice();
      const found = await check(typed);
      // A newer choice stays.
      if (found && !found.isLost && isNewest()) apply({ address: typed, selectedLocation: 'city/zip' });
      return found;
    },
  };
}
