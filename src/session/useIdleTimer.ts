import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { onActivity } from '@/native/input/activity';

const MINUTE = 60_000;
/** In milliseconds: how long a page may stay visible on a computer that somebody else has woken. */
const LOOK = 2000;

/**
 * Reports once when nobody has touched the app or typed for `minutes`; the next touch starts a new period.
 * Null turns it off. On phones, going to the background starts a new period, and so does coming back in time. `lasting`
 * keeps the end of the period while a phone removes the app's pages and draws them anew.
 */
export function useIdleTimer(minutes: number | null, onIdle: () => void, lasting?: { current: number }) {
  const own = useRef(0);
  const end = lasting ?? own;
  const report = useEffectEvent(onIdle);
  useEffect(() => {
    if (minutes === null) {
      end.current = 0;
      return;
    }
    const limit = minutes * MINUTE;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isAway = false;

    // An end so far ahead means that somebody has put the clock back. The limit is doubled because phones
    // correct their clocks by seconds, and a registration's longer period may still run.
    const isOver = () => Date.now() >= end.current || end.current - Date.now() > 2 * limit;
    const stop = () => {
      clearTimeout(timer);
      timer = undefined;
    };
    const expire = () => {
      stop();
      report();
    };
    // Timers stop while a device sleeps, so the clock is checked as soon as it wakes.
    const watch = () => {
      const left = end.current - Date.now();
      timer = setTimeout(() => (isOver() ? expire() : watch()), Math.min(left, LOOK));
    };
    const start = () => {
      stop();
      end.current = Date.now() + limit;
      watch();
    };
    const goOn = () => (timer !== undefined && isOver() ? expire() : start());

    if (end.current && isOver()) expire();
    else start();
    const stopListening = onActivity(goOn);
    const appState = AppState.addEventListener('change', state => {
      if (timer === undefined) return;
      // Browsers' pages also come into view by themselves, such as when a screen wakes up.
      if (Platform.OS === 'web') return isOver() ? expire() : undefined;
      if (state === 'active') {
        isAway = false;
        return goOn();
      }
      // An iPhone reports two states on its way to the background. The time away begins with the first.
      if (isAway) return;
      isAway = true;
      // The timer goes on, because a browser's tab stays alive behind others.
      end.current = Date.now() + limit;
    });
    return () => {
      stop();
      stopListening();
      appState.remove();
    };
  }, [minutes, end]);
}
