import type { ViewProps } from 'react-native';

const EVENTS = ['pointerdown', 'keydown', 'wheel'] as const;

/** Reports every press, every keystroke and every turn of the mouse wheel. */
export function onActivity(listener: () => void) {
  for (const event of EVENTS) document.addEventListener(event, listener, { capture: true, passive: true });
  return () => {
    for (const event of EVENTS) document.removeEventListener(event, listener, { capture: true });
  };
}

export const activityProps: ViewProps = {};
