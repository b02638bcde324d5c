import { useWindowDimensions } from 'react-native';
import { isTablet } from '@/themes/metrics';

/** The number of tiles per row, which is higher on tablets, and highest in landscape. */
export function usePerLine(onPhone: number) {
  const { width, height } = useWindowDimensions();
  if (!isTablet) return onPhone;
  return width > height ? 6 : 4;
}
