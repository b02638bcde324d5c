import type { ViewProps } from 'react-native';

const IN_FRAME = 'useofframe';
const EVENTS = ['pointerdown', 'keydown', 'input', 'wheel', IN_FRAME] as const;

/** For iframes, whose pages don't pass on the browser's events. */
export const noteActivity = () => document.dispatchEvent(new Event(IN_FRAME));

/** Reports every press, everything that is typed or dictated, and every turn of the mouse wheel. */
export function onActivity(listener: () => void) {
  for (const event of EVENTS) document.addEventListener(event, listener, { capture: true, passive: true });
  return () => {
    for (const event of EVENTS) document.removeEventListener(event, listener, { capture: true });
  };
}

export const activityProps: ViewProps = {};
