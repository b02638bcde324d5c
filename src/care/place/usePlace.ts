import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { readPosition } from '@/native/position';
import { readItem, storeItem } from '@/native/userDefaults';
import { sendEvent } from '@/services/analytics';
import type { PlaceCheck } from '@/services/member/places';
import { ask } from '@/slices/flowMiddleware';
import { getPermanentAddress, type SearchAddress } from '../selectors';
import type { SelectedLocation } from '../slice/searchState';
import { myCareTeam } from '../state';

const { actions } = myCareTeam;
const MARKER = '@VaRodidErade:key';

/** "12 Harbor Street Linden, KX 90012" */
export const addressText = ({ addressLine1, addressLine2, city, state, zipCode }: SearchAddress) =>
  [addressLine1, addressLine2, city && `${city},`, state, zipCode].filter(Boolean).join(' ');

/**
 * Where the member searches: the place they named, else where they are, else their home. The device is asked once, and
 * a late answer never takes the place of something that the member chose meanwhile.
 */
export function usePlace() {
  const store = useStore<object>();
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const place = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedLocation);
  const homes = useSelector(getPermanentAddress);
  const isAccountMissing = useSelector((root: object) => myAccount.read(root).myAccountSuccess === null);
  const [isFinding, setFinding] = useState(false);
  const latest = useRef(0);
  const home = homes.find(({ type, addressLine1 }) => type && addressLine1);

  const apply = (next: SelectedLocation) => {
    latest.current += 1;
    dispatch(actions.changeIsCurrentLocationOn(next.selectedLocation === 'currentLocation'));
    dispatch(actions.actionChangeSelectedLocation(next));
    dispatch(actions.actionChangeCustomLocation(next.address));
  };
  const goHome = () => {
    if (home) apply({ address: addressText(home), selectedLocation: 'homeLocation' });
  };

  const askDevice = async ({ isWanted }: { isWanted: boolean }) => {
    latest.current += 1;
    const run = latest.current;
    const before = myCareTeam.read(store.getState()).ChangeSelectedLocation;
    sendEvent(
      'find care scenario',
      'get current location',
      'check permissions and get current location request',
    );
    setFinding(true);
    const position = await readPosition();
    setFinding(false);
    storeItem('Location', MARKER).catch(() => {});
    if (latest.current !== run) return;
    // Another page of the search may have taken a place meanwhile.
    const now = myCareTeam.read(store.getState()).ChangeSelectedLocation;
    if (now !== before && now?.selectedLocation === 'city/zip') return;
    if (position && position !== 'denied') {
      dispatch(actions.changeCurrentLocation(position));
      apply({ address: `${position.latitude},${position.longitude}`, selectedLocation: 'currentLocation' });
      return;
    }
    if (position === 'denied' && isWanted)
      showAlert({
        title: texts.permissionDenied,
        message: texts.permissionDeniedDesc,
        buttons: [
          { title: texts.cancel, cancels: true },
          { title: texts.goToSettings, onPress: () => void Linking.openSettings().catch(() => {}) },
        ],
        dismissable: false,
      });
    if (!myCareTeam.read(store.getState()).ChangeSelectedLocation) goHome();
  };

  const settle = useEffectEvent(async () => {
    if (isAccountMissing) dispatch(myAccount.actions.actionMyAccountRequest({}));
    if (place) return;
    const wasAsked = (await readItem(MARKER).catch(() => '')) === 'Location';
    dispatch(actions.changePermissionSaved(wasAsked));
    if (wasAsked) goHome();
    else await askDevice({ isWanted: false });
  });
  useEffect(() => void settle(), []);
  const arrive = useEffectEvent(() => {
    if (!place && !isFinding) goHome();
  });
  const homeText = home && addressText(home);
  useEffect(() => {
    if (homeText) arrive();
  }, [homeText]);

  const check = async (address: string): Promise<PlaceCheck | undefined> => {
    const outcome = await ask(store, actions.actionGetLocationStateIndexRequest({ zipCode: '', address }));
    return outcome.ended === 'succeeded' ? (outcome.answer as { data?: PlaceCheck } | null)?.data : undefined;
  };

  return {
    place,
    hasHome: home !== undefined,
    goHome,
    findMe: () => askDevice({ isWanted: true }),
    /** Takes over a place that the member has typed, once it is known. */
    async choose(address: string) {
      latest.current += 1;
      const run = latest.current;
      const found = await check(address);
      // A newer choice stays.
      if (found && latest.current === run) apply({ address, selectedLocation: 'city/zip' });
      return found;
    },
    check,
  };
}
