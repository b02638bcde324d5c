/*
 * Keeps one answer for the whole app, fed by a first query and then by change events, and passes
 * each change to the components that subscribed.
 */
import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

function learn(wish: boolean) {
  // The first query often answers false, which is already the starting value, so nobody is woken.
  if (wish === isReduced) return;
  isReduced = wish;
  for (const listener of listeners) listener();
}

void AccessibilityInfo.isReduceMotionEnabled().then(learn);
AccessibilityInfo.addEventListener('reduceMotionChanged', learn);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** True when the member's device asks for less movement. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);
