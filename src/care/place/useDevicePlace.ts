import { useDispatch } from 'react-redux';
import { settingsButton } from '@/components/feedback/settingsButton';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { readPosition } from '@/native/device/position';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { sendEvent } from '@/services/analytics';
import { setting } from '@/session/olderSettings';
import type { SelectedLocation } from '../calls/searchState';
import { myCareTeam } from '../state';
import { beginChoice } from './beginChoice';
import { useStateCheck } from './useStateCheck';

const { actions } = myCareTeam;
const MARKER = '@VaRodidErade:key';

/** Searches where the device is, if it tells and the plan knows somebody there. */
export function useDevicePlace(choose: (place: SelectedLocation) => void) {
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const check = useStateCheck();
  const isHere = useIsHere();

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
    if (!isNewest() || !(isWanted || isHere.current)) return undefined;
    if (position && position !== 'denied') {
      const address = `${position.latitude},${position.longitude}`;
      const found = await check(address);
      if (!isNewest()) return undefined;
      if (found) {
        dispatch(actions.changeCurrentLocation(position));
        choose({ address, selectedLocation: 'currentLocation' });
        return found;
      }
      // The plan knows nobody in that part of the world: the search stays where it was.
    }
    if (isWanted) explain(position === 'denied' ? 'denied' : position ? 'tooFar' : 'unknown');
    return undefined;
  };

  return {
    findMe: () => askDevice({ isWanted: true, mayAsk: true }),
    /** For a search that has no place yet. */
    async findFirst() {
      const wasAsked = (await readItem(MARKER).catch(() => '')) === 'Location';
      dispatch(actions.changePermissionSaved(wasAsked));
      await askDevice({ isWanted: false, mayAsk: !wasAsked });
    },
  };
}
