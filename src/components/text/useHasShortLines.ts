import { useWindowDimensions } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

/** A phone at the usual text size has about 23. */
const FEW = 15;

/** Whether a line holds two or three words only: the text is large, and the window isn't. It has fewer than `few` ems. */
export function useHasShortLines(few = FEW) {
  const { width, fontScale } = useWindowDimensions();
  return width < fontPoints(16 * few) * fontScale;
}
