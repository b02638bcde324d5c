import { AccessibilityInfo, type HostInstance, type TextInput } from 'react-native';

export type Focusable = HostInstance | TextInput;

/** A field is written in from then on; with anything else, the screen reader goes there. */
export function takeFocus(view: Focusable) {
  if ('isFocused' in view) view.focus();
  else AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Goes to a field that has to be mended. Tells whether these words about it are heard on the way, which no phone promises. */
export function leadTo(view: Focusable, _words: string) {
  takeFocus(view);
  return false;
}

/** Phones draw what is new after what was there. */
export const inPageOrder = <Placed>(all: readonly Placed[], _viewOf: (one: Placed) => Focusable | null) =>
  all;

/** Whether something lies over it. */
export const isBehind = (_view: Focusable) => false;
