import { useWindowDimensions } from 'react-native';
import { isTablet } from '@/themes/metrics';

/** How many tiles stand side by side: more on a tablet, most when it lies on its side. */
export function usePerLine(onPhone: number) {
  const { width, height } = useWindowDimensions();
  if (!isTablet) return onPhone;
  return width > height ? 6 : 4;
}
