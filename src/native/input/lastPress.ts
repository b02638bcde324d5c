import type { GestureResponderEvent } from 'react-native';
import { isJustNow, type PressPlace } from './pressPlace';

/** In points, from the middle of a fingertip to its edge. */
const FINGER = 22;

let last: (PressPlace & { at: number }) | undefined;

/** For the app's outermost view, which sees every touch. */
export function notePress({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  last = { x: pageX, y: pageY + FINGER, at: Date.now() };
}

/** Where in the window the member has just pressed. */
export const lastPress = (): PressPlace | undefined => (last && isJustNow(last.at) ? last : undefined);
