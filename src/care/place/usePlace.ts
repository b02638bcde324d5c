import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
 * The place of the search: the one that the member named, else the device's position, else their home. The device is
 * asked once, and its late answer never replaces a newer choice. With `isAtHome`, the home comes before the position.
 */
export function usePlace(isAtHome = false) {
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
  /** A home that arrives later doesn't replace what the member has chosen on this page. */
  const hasChosen = useRef(false);
  const { place } = chosen;

  const apply = (next: SelectedLocation) => {
    beginChoice();
    hasChosen.current = true;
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
    if (place && !isAtHome) return;
    if (!isAtHome) await findFirst();
    setSettled(true);
  });
  useEffect(() => {
    void settle();
  }, []);

  const hasHome = goHome !== undefined;
  // Uses the member's home until the device answers.
  const arrive = useEffectEvent(() => {
    const isElsewhere = isAtHome && !hasChosen.current && place?.selectedLocation === 'currentLocation';
    if (!place || isElsewhere) resetToDefaultLocation();
  });
  useEffect(() => {
    if (hasHome) arrive();
  }, [hasHome]);

  const address = place?.address;
  const learnMore = useEffectEvent((of: string) => {
    // Checks early, because members who are away from home must be told before they choose a doctor there.
    void check(of);
    const { geocodeDataRequest, geocodeData } = myCareTeam.read(store.getState());
    const isOnMap = geocodeDataRequest?.address === of && geocodeData;
    if (place?.selectedLocation !== 'currentLocation' && !isOnMap)
      dispatch(actions.getGeocodeCoordinatesRequest({ address: of }));
  });
  useEffect(() => {
    if (address) learnMore(address);
  }, [address]);

  /** Neither the device nor the account provides a place, so the member has to name one. */
  const isUnknown = isSettled && !place && !hasHome && isAnswered;
  useEffect(() => {
    dispatch(actions.changePlaceMissing(isUnknown));
  }, [isUnknown, dispatch]);

  return {
    place,
    /** The member was asked for permission, but the device doesn't share its position. */
    isOff,
    isUnknown,
    goHome,
    /** The place before the filters changed it. */
    before: before?.address === address ? null : before,
    goBack: () => before && apply(before),
    findMe,
    /** Uses a place that the member has typed, once it has been found. */
    async choose(typed: string) {
      const isNewest = beginChoice();
      const found = await check(typed);
      // A newer choice takes precedence.
      if (found && !found.isLost && isNewest()) apply({ address: typed, selectedLocation: 'city/zip' });
      return found;
    },
  };
}
