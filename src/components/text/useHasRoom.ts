import { useWindowDimensions } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

const lowWindow = 500;

/** Whether something may stay while the page scrolls. Low windows have no room for it, and large text needs more. */
export function useHasRoom() {
  const { height, fontScale } = useWindowDimensions();
  return height >= fontPoints(lowWindow) * fontScale;
}
