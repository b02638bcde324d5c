import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { onActivity } from '@/native/activity';

/** When the app will have lain untouched for too long. A phone may take its pages away meanwhile, and draw them anew. */
let end = 0;

/**
 * Reports once when nobody has touched the app or typed for so many minutes; the next touch starts a new period.
 * Without minutes it rests. Time in the background counts by itself: whoever comes back earlier gets a full period.
 */
export function useIdleTimer(minutes: number | null, onIdle: () => void) {
  const report = useEffectEvent(onIdle);
  useEffect(() => {
    if (minutes === null) {
      end = 0;
      return;
    }
    const limit = minutes * 60_000;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isAway = false;

    const stop = () => {
      clearTimeout(timer);
      timer = undefined;
    };
    const expire = () => {
      stop();
      report();
    };
    const start = () => {
      stop();
      end = Date.now() + limit;
      timer = setTimeout(expire, limit);
    };
    // Timers stand still while a device sleeps, so the clock decides.
    const goOn = () => (timer !== undefined && Date.now() >= end ? expire() : start());

    if (end && Date.now() >= end) expire();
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
      clearTimeout(timer);
      end = Date.now() + limit;
    });
    return () => {
      stop();
      stopListening();
      appState.remove();
    };
  }, [minutes]);
}
