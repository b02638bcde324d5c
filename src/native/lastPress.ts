import type { GestureResponderEvent } from 'react-native';

export interface PressPlace {
  x: number;
  /** Below what was pressed. */
  y: number;
}

/** Milliseconds within which a press opens something. What comes later was on its way by itself. */
const SOON = 500;

/** From the middle of a finger to its edge. */
const FINGER = 22;

let last: (PressPlace & { at: number }) | undefined;

/** For the app's outermost view, which sees every touch. */
export function notePress({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  last = { x: pageX, y: pageY + FINGER, at: Date.now() };
}

/** Where in the window the member has just pressed. */
export const lastPress = (): PressPlace | undefined =>
  last && Date.now() - last.at < SOON ? last : undefined;
