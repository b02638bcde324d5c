import { useDispatch } from 'react-redux';
import { settingsButton } from '@/components/feedback/settingsButton';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { readPosition } from '@/native/device/position';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { sendEvent } from '@/services/analytics';
import { setting } from '@/session/olderSettings';
import { watchWhose } from '@/session/tokens';
import type { SelectedLocation } from '../calls/searchState';
import { myCareTeam } from '../state';
import { beginChoice } from './beginChoice';
import { useStateCheck } from './useStateCheck';

const { actions } = myCareTeam;
const MARKER = '@VaRodidErade:key';

/** Searches near the device, if it shares its position and the plan has providers there. */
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

  /** Resolves to what is known about the place of the device. The phone asks the member for permission only once. */
  const askDevice = async ({ isWanted, mayAsk }: { isWanted: boolean; mayAsk: boolean }) => {
    const isNewest = beginChoice();
    sendEvent(
      'find care scenario',
      'get current location',
      'check permissions and get current location request',
    );
    const isOver = watchWhose();
    const position = await readPosition(mayAsk);
    if (isOver()) return undefined;
    storeItem('Location', MARKER).catch(() => {});
    dispatch(actions.changePermissionSaved(true));
    dispatch(setting.actions.changeGeolocationEnabled(typeof position === 'object'));
    // If the member has continued without waiting for the device, the place that they continued with stays.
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
      // The plan has no providers in that part of the world, so the place of the search doesn't change.
    }
    if (isWanted) explain(position === 'denied' ? 'denied' : position ? 'tooFar' : 'unknown');
    return undefined;
  };

  return {
    findMe: () => askDevice({ isWanted: true, mayAsk: true }),
    /** For searches that have no place yet. */
    async findFirst() {
      const wasAsked = (await readItem(MARKER).catch(() => '')) === 'Location';
      dispatch(actions.changePermissionSaved(wasAsked));
      await askDevice({ isWanted: false, mayAsk: !wasAsked });
    },
  };
}
