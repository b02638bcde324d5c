import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useIsCovered } from '../page/useIsCovered';

/** Whether a press that no page takes may leave the app. */
export const mayLeaveApp = false;

/**
 * Reacts to the phone's back button while its page is on display. Who started last is asked first; `false` hands the press
 * on to the one before.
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
