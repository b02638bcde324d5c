import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

/**
 * Whether there is room for a conversation next to its folder, as on a tablet in landscape. A keyboard reduces only the
 * height of a window, so this is calculated again only when the width changes.
 */
export function useIsBeside() {
  const { width, height } = useWindowDimensions();
  const [known, setKnown] = useState({ width, isBeside: width > height && width >= 960 });
  if (width !== known.width) setKnown({ width, isBeside: width > height && width >= 960 });
  return known.isBeside;
}
