import { useWindowDimensions } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

/** In ems. A phone has about 23 at the usual text size. */
const FEW = 15;

/** Whether a line, of fewer than `few` ems, fits only two or three words: large text in a small window. */
export function useHasShortLines(few = FEW) {
  const { width, fontScale } = useWindowDimensions();
  return width < fontPoints(16 * few) * fontScale;
}
