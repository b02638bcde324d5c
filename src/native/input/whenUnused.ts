import { AppState, Platform } from 'react-native';
import { onActivity } from './activity';

/** In milliseconds. A timer for the whole period would stand still while the device sleeps. */
const LOOK = 1000;

export interface Rest {
  /** When somebody last used the app. Undefined while no period is running. */
  usedAt?: number;
}

/**
 * Calls `end` once when nobody has used the app for `longest` milliseconds; the next use starts a new period. `tell` hears
 * every second how much is left. On phones, going to the background starts a new period, and so does coming back in time.
 * If the period is over by the next call with the same `rest`, that call reports at once. Returns how to stop it.
 */
export function whenUnused(longest: number, end: () => void, rest: Rest = {}, tell = (_left: number) => {}) {
  let isAway = false;
  const left = () => longest - Math.abs(Date.now() - (rest.usedAt ?? Date.now()));
  const look = () => {
    if (left() > 0) return tell(left());
    rest.usedAt = undefined;
    end();
  };
  const use = () => {
    // Somebody else may have woken the device, and this is their first touch.
    if (left() <= 0) look();
    else rest.usedAt = Date.now();
  };

  use();
  const timer = setInterval(look, LOOK);
  const stopListening = onActivity(use);
  const appState = AppState.addEventListener('change', state => {
    // Browsers' pages also come into view by themselves, such as when a screen wakes up.
    if (Platform.OS === 'web') return look();
    // An iPhone reports two states on its way to the background. The time away begins with the first.
    const wasAway = isAway;
    isAway = state !== 'active';
    if (rest.usedAt && !(wasAway && isAway)) use();
    look();
  });
  return () => {
    clearInterval(timer);
    stopListening();
    appState.remove();
  };
}
