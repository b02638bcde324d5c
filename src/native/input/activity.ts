import type { ViewProps } from 'react-native';
import { notePress } from './lastPress';

const listeners = new Set<() => void>();

/** For what no outer view notices, such as scrolling with a screen reader. */
export function noteActivity() {
  for (const listener of listeners) listener();
}

/** Reports every touch, every press by other means, every keystroke and scrolling. */
export function onActivity(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** For the app's outermost view: it sees all touches inside without taking them from their targets. */
export const activityProps: ViewProps & { onChangeCapture?: () => void; onClickCapture?: () => void } = {
  onStartShouldSetResponderCapture: event => {
    notePress(event);
    noteActivity();
    return false;
  },
  // On Android, a screen reader, switch or keyboard presses without a touch. On iPhones they create one.
  onClickCapture: noteActivity,
  // The keyboard is outside the view, but what it types into a field passes through here.
  onChangeCapture: noteActivity,
};
