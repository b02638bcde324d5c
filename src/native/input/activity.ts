import type { ViewProps } from 'react-native';
import { notePress } from './lastPress';

const listeners = new Set<() => void>();

function tell() {
  for (const listener of listeners) listener();
}

/** Reports every touch, every press by other means and every keystroke. */
export function onActivity(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Stands on the app's outermost view: it sees what happens inside and leaves it to whom it is meant for. */
export const activityProps: ViewProps & { onChangeCapture?: () => void; onClickCapture?: () => void } = {
  onStartShouldSetResponderCapture: event => {
    notePress(event);
    tell();
    return false;
  },
  // An Android's screen reader, switch or keyboard presses without a touch. On iPhones they make one.
  onClickCapture: tell,
  // The keyboard is no part of the view, but what it writes into a field passes through here.
  onChangeCapture: tell,
};
