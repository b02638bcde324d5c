import { useState } from 'react';
import { Animated, PanResponder } from 'react-native';

/** In points. Swiping further than this triggers the action. Otherwise the row springs back. */
const ENOUGH = 80;
const BEGUN = 12;
const useNativeDriver = false;

/** A row that follows the finger to either side. `onFar` is called if it is released far enough from its place. */
export function useSwipe(onFar: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const goBack = () => Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver }).start();
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      Math.abs(dx) > BEGUN && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderMove: (_event, { dx }) => offset.setValue(dx),
    onPanResponderRelease: (_event, { dx }) => {
      goBack();
      if (Math.abs(dx) > ENOUGH) onFar();
    },
    onPanResponderTerminate: goBack,
  });
  return {
    panHandlers,
    moving: { transform: [{ translateX: offset }] },
    /** The style for content behind the row. */
    growing: {
      transform: [
        {
          scale: offset.interpolate({
            inputRange: [-ENOUGH, 0, ENOUGH],
            outputRange: [0.8, 0, 0.8],
            extrapolate: 'clamp',
          }),
        },
      ],
    },
  };
}
