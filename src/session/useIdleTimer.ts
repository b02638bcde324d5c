import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { onActivity } from '@/native/input/activity';

const MINUTE = 60_000;
/** In milliseconds: so long a page may stand on a computer that somebody else has woken. */
const LOOK = 2000;

/**
 * Reports once when nobody has touched the app or typed for so many minutes; the next touch starts a new period.
 * Without minutes it rests. Time in the background counts by itself: whoever comes back earlier gets a full period.
 * `lasting` holds the end of the period while a phone takes the app's pages away and draws them anew.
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

    // It lies so far ahead only where somebody has put the clock back: a phone that sets its own right moves it by seconds,
    // and a registration's longer time may still run.
    const isOver = () => Date.now() >= end.current || end.current - Date.now() > 2 * limit;
    const stop = () => {
      clearTimeout(timer);
      timer = undefined;
    };
    const expire = () => {
      stop();
      report();
    };
    // Timers stand still while a device sleeps, so the clock decides, as soon as it is awake.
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
      if (state === 'active') {
        isAway = false;
        return goOn();
      }
      // An iPhone names two states on the way out. The time away begins with the first.
      if (isAway) return;
      isAway = true;
      // A browser's tab lives on behind others.
      end.current = Date.now() + limit;
    });
    return () => {
      stop();
      stopListening();
      appState.remove();
    };
  }, [minutes, end]);
}
