import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useIsCovered } from '../page/useIsCovered';

/** Whether a back press that no page handles may leave the app. */
export const mayLeaveApp = false;

/**
 * Handles the phone's back button while its page is on display. The latest handler is asked first; `false`
 * passes the press on to the one before.
 */
export function useHardwareBack(react: () => boolean, isActive = true) {
  const isCovered = useIsCovered();
  const answer = useEffectEvent(() => !isCovered() && react());
  useEffect(() => {
    if (!isActive) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => listener.remove();
  }, [isActive]);
}
