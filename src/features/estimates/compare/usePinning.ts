import { useState } from 'react';
import { Animated } from 'react-native';

/** Keeps what has the style `pinned` where it is while its row scrolls sideways. The phone does so by itself. */
export function usePinning() {
  const [offset] = useState(() => new Animated.Value(0));
  return {
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: true }),
    pinned: { transform: [{ translateX: offset }] },
  };
}
