import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { readPosition } from '@/native/position';
import { readItem, storeItem } from '@/native/userDefaults';
import { sendEvent } from '@/services/analytics';
import type { SelectedLocation } from '../slice/searchState';
import { myCareTeam } from '../state';
import { useChosenPlace } from './useChosenPlace';
import { useStateCheck } from './useStateCheck';

const { actions } = myCareTeam;
const MARKER = '@VaRodidErade:key';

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
  const { myAccountSuccess, myAccountError } = useSelector(myAccount.read);
  const [isFinding, setFinding] = useState(false);
  const [isSettled, setSettled] = useState(false);
  const latest = useRef(0);
  const { place } = chosen;
  const placeNow = () => myCareTeam.read(store.getState()).ChangeSelectedLocation;

  const apply = (next: SelectedLocation) => {
    latest.current += 1;
    chosen.choose(next);
  };
  const goHome =
    chosen.goHome &&
    (() => {
      latest.current += 1;
      chosen.goHome?.();
    });

  const explain = (isDenied: boolean) =>
    showAlert(
      isDenied
        ? {
            title: texts.permissionDenied,
            message: texts.permissionDeniedDesc,
            buttons: [
              { title: texts.cancel, cancels: true },
              { title: texts.goToSettings, onPress: () => void Linking.openSettings().catch(() => {}) },
            ],
            dismissable: false,
          }
        : { title: texts.placeLabel, message: texts.searchError },
    );

  /** Resolves to what is known of the state that the device is in. */
  const askDevice = async ({ isWanted }: { isWanted: boolean }) => {
    latest.current += 1;
    const run = latest.current;
    const before = placeNow();
    sendEvent(
      'find care scenario',
      'get current location',
      'check permissions and get current location request',
    );
    setFinding(true);
    const position = await readPosition();
    setFinding(false);
    storeItem('Location', MARKER).catch(() => {});
    // Another page of the search may have taken a place meanwhile.
    const now = placeNow();
    if (latest.current !== run || (now !== before && now?.selectedLocation === 'city/zip')) return undefined;
    if (position && position !== 'denied') {
      dispatch(actions.changeCurrentLocation(position));
      const address = `${position.latitude},${position.longitude}`;
      apply({ address, selectedLocation: 'currentLocation' });
      return check(address);
    }
    if (isWanted) explain(position === 'denied');
    if (!placeNow()) goHome?.();
    return undefined;
  };

  const settle = useEffectEvent(async () => {
    if (!myAccountSuccess) dispatch(myAccount.actions.actionMyAccountRequest({}));
    if (place) return;
    const wasAsked = (await readItem(MARKER).catch(() => '')) === 'Location';
    dispatch(actions.changePermissionSaved(wasAsked));
    if (wasAsked) goHome?.();
    else await askDevice({ isWanted: false });
    setSettled(true);
  });
  useEffect(() => void settle(), []);

  const hasHome = goHome !== undefined;
  const arrive = useEffectEvent(() => {
    if (!place && !isFinding) goHome?.();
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

  return {
    place,
    /** Neither the device nor the account tells a place: the member has to name one. */
    isUnknown: isSettled && !place && !hasHome && (myAccountSuccess !== null || myAccountError !== null),
    goHome,
    findMe: () => askDevice({ isWanted: true }),
    /** Takes over a place that the member has typed, once it is known. */
    async choose(typed: string) {
      latest.current += 1;
      const run = latest.current;
      const found = await check(typed);
      // A newer choice stays.
      if (found && !found.isLost && latest.current === run)
        apply({ address: typed, selectedLocation: 'city/zip' });
      return found;
    },
  };
}
