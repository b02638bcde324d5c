import { type FlexStyle, useWindowDimensions } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

/**
 * Room for so many points of words at the usual text size, more where the reader's is larger. In a row that wraps, what
 * stands beside them then gives way, and no word breaks.
 */
export function useRoomFor(points: number): FlexStyle {
  const { fontScale } = useWindowDimensions();
  return { flexGrow: 1, flexShrink: 1, flexBasis: fontPoints(points) * fontScale };
}
