import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { startStopwatch } from '@/native/device/stopwatch';
import { onActivity } from '@/native/input/activity';

const MINUTE = 60_000;
/** In milliseconds: how long a page may stay visible on a computer that somebody else has woken. */
const LOOK = 2000;

/** Tells how many milliseconds of the period are left. Undefined while none is running. */
export type TimeLeft = { current?: () => number };

/**
 * Reports once when nobody has touched the app or typed for `minutes`; the next touch starts a new period.
 * Null turns it off. On phones, going to the background starts a new period, and so does coming back in time. `lasting`
 * keeps the period while a phone removes the app's pages and draws them anew.
 */
export function useIdleTimer(minutes: number | null, onIdle: () => void, lasting?: TimeLeft) {
  const own = useRef<TimeLeft['current']>(undefined);
  const timeLeft = lasting ?? own;
  const report = useEffectEvent(onIdle);
  useEffect(() => {
    if (minutes === null) {
      timeLeft.current = undefined;
      return;
    }
    let isAway = false;
    const endIfOver = () => {
      const isOver = timeLeft.current !== undefined && timeLeft.current() <= 0;
      if (isOver) {
        timeLeft.current = undefined;
        report();
      }
      return isOver;
    };
    const use = () => {
      if (endIfOver()) return;
      const passed = startStopwatch();
      timeLeft.current = () => minutes * MINUTE - passed();
    };

    use();
    // A timer for the whole period would stand still while the device sleeps.
    const timer = setInterval(endIfOver, LOOK);
    const stopListening = onActivity(use);
    const appState = AppState.addEventListener('change', state => {
      // Browsers' pages also come into view by themselves, such as when a screen wakes up.
      if (Platform.OS === 'web') return void endIfOver();
      // An iPhone reports two states on its way to the background. The time away begins with the first.
      const wasAway = isAway;
      isAway = state !== 'active';
      if (timeLeft.current && !(wasAway && isAway)) use();
    });
    return () => {
      clearInterval(timer);
      stopListening();
      appState.remove();
    };
  }, [minutes, timeLeft]);
}
