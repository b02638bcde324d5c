import type { NativeTouchEvent } from 'react-native';

/** In milliseconds and in points. */
const MOMENT = 400;
const NEAR = 25;

let last = { x: 0, y: 0, at: 0 };

/** Whether this is the second of two taps in one place. Presses by screen readers and keys have none. */
export function isSecondTap({ nativeEvent }: { nativeEvent: object }) {
  const { pageX: x, pageY: y } = nativeEvent as Partial<NativeTouchEvent>;
  if (x === undefined || y === undefined) return false;
  const { x: lastX, y: lastY, at } = last;
  last = { x, y, at: Date.now() };
  return last.at - at < MOMENT && Math.hypot(x - lastX, y - lastY) < NEAR;
}
