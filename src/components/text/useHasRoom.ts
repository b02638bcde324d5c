import { useWindowDimensions } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

const lowWindow = 500;

/**
 * Whether there is room for something that doesn't scroll: none in windows below this height, and less with large text.
 */
export function useHasRoom(lowest = lowWindow) {
  const { height, fontScale } = useWindowDimensions();
  return height >= fontPoints(lowest) * fontScale;
}
