import { useState } from 'react';
import { Animated } from 'react-native';

/** Keeps elements with the `pinned` style in place while their row scrolls sideways. Phones animate this natively. */
export function usePinning() {
  const [offset] = useState(() => new Animated.Value(0));
  return {
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: true }),
    pinned: { transform: [{ translateX: offset }] },
  };
}
