import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { settingsButton } from '@/components/feedback/settingsButton';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { readPosition } from '@/native/position';
import { readItem, storeItem } from '@/native/userDefaults';
import { sendEvent } from '@/services/analytics';
import { setting } from '@/session/olderSettings';
import type { SelectedLocation } from '../calls/searchState';
import { myCareTeam } from '../state';
import { useChosenPlace } from './useChosenPlace';
import { useHomeAddress } from './useHomeAddress';
import { useStateCheck } from './useStateCheck';

const { actions } = myCareTeam;
const MARKER = '@VaRodidErade:key';

let choices = 0;

/** Tells later whether this is still what the member chose last, on whichever page. Late answers are for nothing else. */
function beginChoice() {
  choices += 1;
  const own = choices;
  return () => own === choices;
}

/**
 * Where the member searches: the place they named, else where they are, else their home. The device is asked once, and
 * a late answer never takes the place of something that the member chose meanwhile.
 */
export function usePlace() {
  const store = useStore<object>();
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const chosen = useChosenPlace();
  const check = useStateCheck();
  const isAnswered = useHomeAddress();
  const isOff = useSelector(
    (root: object) => myCareTeam.read(root).permissionSaved && !setting.read(root).geolocationEnabled,
  );
  const before = useSelector((root: object) => myCareTeam.read(root).placeBeforeFilters);
  const [isSettled, setSettled] = useState(false);
  const isOpen = useRef(true);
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

  const explain = (why: 'denied' | 'unknown' | 'tooFar') =>
    showAlert(
      why === 'denied'
        ? {
            title: texts.permissionDenied,
            message: texts.permissionDeniedDesc,
            buttons: [{ title: texts.cancel, cancels: true }, ...settingsButton(texts.goToSettings)],
            dismissable: false,
          }
        : {
            title: texts.placeLabel,
            message: why === 'tooFar' ? texts.nobodyNearYou : texts.searchError,
          },
    );

  /** Resolves to what is known of the state that the device is in. The member gets the phone's own question once. */
  const askDevice = async ({ isWanted, mayAsk }: { isWanted: boolean; mayAsk: boolean }) => {
    const isNewest = beginChoice();
    sendEvent(
      'find care scenario',
      'get current location',
      'check permissions and get current location request',
    );
    const position = await readPosition(mayAsk);
    storeItem('Location', MARKER).catch(() => {});
    dispatch(actions.changePermissionSaved(true));
    dispatch(setting.actions.changeGeolocationEnabled(typeof position === 'object'));
    // Who goes on without waiting for the device keeps the place that they went on with.
    if (!isNewest() || !(isWanted || isOpen.current)) return undefined;
    if (position && position !== 'denied') {
      const address = `${position.latitude},${position.longitude}`;
      const found = await check(address);
      if (!isNewest()) return undefined;
      if (found) {
        dispatch(actions.changeCurrentLocation(position));
        apply({ address, selectedLocation: 'currentLocation' });
        return found;
      }
      // The plan knows nobody in that part of the world: the search stays where it was.
    }
    if (isWanted) explain(position === 'denied' ? 'denied' : position ? 'tooFar' : 'unknown');
    return undefined;
  };

  const settle = useEffectEvent(async () => {
    if (place) return;
    const wasAsked = (await readItem(MARKER).catch(() => '')) === 'Location';
    dispatch(actions.changePermissionSaved(wasAsked));
    await askDevice({ isWanted: false, mayAsk: !wasAsked });
    setSettled(true);
  });
  useEffect(() => {
    isOpen.current = true;
    void settle();
    return () => {
      isOpen.current = false;
    };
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
    findMe: () => askDevice({ isWanted: true, mayAsk: true }),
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
