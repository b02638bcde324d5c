import { AppState, Platform } from 'react-native';
import { startStopwatch } from '../device/stopwatch';
import { whenOver } from '../device/whenOver';
import { onActivity } from './activity';

export interface TimeLeft {
  /** Tells how many milliseconds of the period are left. Undefined while none is running. */
  current?: () => number;
  /** Starts a new period, as a touch does. */
  renew?: () => void;
}

/**
 * Reports once when nobody has touched the app or typed for `longest` milliseconds; the next touch starts a new period.
 * On phones, going to the background starts a new period, and so does coming back in time. The returned function stops
 * this. If the period is over by the next call with the same `timeLeft`, that call reports at once.
 */
export function whenUnused(longest: number, report: () => void, timeLeft: TimeLeft = {}) {
  let isAway = false;
  const isOver = () => timeLeft.current !== undefined && timeLeft.current() <= 0;
  const end = () => {
    timeLeft.current = undefined;
    report();
  };
  const use = () => {
    // Somebody else may have woken the device, and this is their first touch.
    if (isOver()) return end();
    const passed = startStopwatch();
    timeLeft.current = () => longest - passed();
  };

  use();
  timeLeft.renew = use;
  const stopLooking = whenOver(isOver, end);
  const stopListening = onActivity(use);
  const appState = AppState.addEventListener('change', state => {
    // Browsers' pages also come into view by themselves, such as when a screen wakes up.
    if (Platform.OS === 'web') return isOver() ? end() : undefined;
    // An iPhone reports two states on its way to the background. The time away begins with the first.
    const wasAway = isAway;
    isAway = state !== 'active';
    if (timeLeft.current && !(wasAway && isAway)) use();
  });
  return () => {
    stopLooking();
    stopListening();
    appState.remove();
  };
}
