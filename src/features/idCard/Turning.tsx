import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/native/device/useReducedMotion';

const DURATION = 200;

/** Shows one side of the card, with an animation when it turns. */
export function Turning({ isTurned, children }: PropsWithChildren<{ isTurned: boolean }>) {
  const isStill = useReducedMotion();
  const [angle] = useState(() => new Animated.Value(0));
  const shown = useRef(isTurned);
  useLayoutEffect(() => {
    if (shown.current === isTurned) return;
    shown.current = isTurned;
    if (isStill) return;
    angle.setValue(isTurned ? 90 : -90);
    const turn = Animated.timing(angle, { toValue: 0, duration: DURATION, useNativeDriver: false });
    turn.start();
    return () => turn.stop();
  }, [isTurned, isStill, angle]);

  const rotateY = angle.interpolate({ inputRange: [-90, 90], outputRange: ['-90deg', '90deg'] });
  return (
    <Animated.View style={{ transform: [{ perspective: 1000 }, { rotateY }] }}>{children}</Animated.View>
  );
}
