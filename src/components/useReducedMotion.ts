import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** True when the member's device asks for less movement. */
export function useReducedMotion() {
  const [isReduced, setReduced] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => subscription?.remove();
  }, []);
  return isReduced;
}
