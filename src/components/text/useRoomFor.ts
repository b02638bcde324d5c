import { useWindowDimensions, type ViewStyle } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

/**
 * The width of text that needs so many points at the usual text size, and more if the reader's is larger. In
 * a row that wraps, the elements next to it then move below, and no word is broken.
 */
export function useRoomFor(points: number): ViewStyle {
  const { fontScale } = useWindowDimensions();
  return { flexGrow: 1, flexShrink: 1, flexBasis: fontPoints(points) * fontScale };
}
