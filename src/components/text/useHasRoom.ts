import { useWindowDimensions } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

const lowWindow = 500;

/** Whether there is room for something that doesn't scroll: none in low windows, and less with large text. */
export function useHasRoom() {
  const { height, fontScale } = useWindowDimensions();
  return height >= fontPoints(lowWindow) * fontScale;
}
