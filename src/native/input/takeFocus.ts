import { AccessibilityInfo, type HostInstance, type TextInputInstance } from 'react-native';

export type Focusable = HostInstance | TextInputInstance;

/** Opens the keyboard for a field; moves the screen reader to anything else. */
export function takeFocus(view: Focusable) {
  if ('isFocused' in view) view.focus();
  else AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Moves to an invalid field. Returns whether its error will be read out then, which no phone guarantees. */
export function leadTo(view: Focusable, _words: string) {
  takeFocus(view);
  return false;
}

/** On phones, fields that appear later stand below the others. */
export const inPageOrder = <Placed>(all: readonly Placed[], _viewOf: (one: Placed) => Focusable | null) =>
  all;

/** Whether something covers it. */
export const isBehind = (_view: Focusable) => false;
