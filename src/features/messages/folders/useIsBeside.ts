import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

/**
 * Whether a conversation has room beside its folder, as on a tablet that lies on its side. A keyboard makes a window lower
 * than it is wide: only who turns the tablet changes its width.
 */
export function useIsBeside() {
  const { width, height } = useWindowDimensions();
  const [known, setKnown] = useState({ width, isBeside: width > height && width >= 960 });
  if (width !== known.width) setKnown({ width, isBeside: width > height && width >= 960 });
  return known.isBeside;
}
