import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

/**
 * Whether a conversation has room beside its folder, as on a tablet that lies on its side. Whoever turns a device
 * changes its width; a keyboard only takes some of the height, and moves nothing.
 */
export function useIsBeside() {
  const { width, height } = useWindowDimensions();
  const [whole, setWhole] = useState({ width, height });
  const isOther = width !== whole.width || height > whole.height;
  if (isOther) setWhole({ width, height });
  const { height: wholeHeight } = isOther ? { height } : whole;
  return width > wholeHeight && width >= 960;
}
