import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Whether a press that no page takes may leave the app. */
export const mayLeaveApp = false;

/**
 * Reacts to the phone's back button. Who started last is asked first; `false` hands the press on to the one before.
 */
export function useHardwareBack(react: () => boolean, isActive = true) {
  const answer = useEffectEvent(react);
  useEffect(() => {
    if (!isActive) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => listener.remove();
  }, [isActive]);
}
