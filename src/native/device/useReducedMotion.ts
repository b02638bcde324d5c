import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { observable } from '../observable';

const wish = observable(false);

void AccessibilityInfo.isReduceMotionEnabled().then(wish.change);
AccessibilityInfo.addEventListener('reduceMotionChanged', wish.change);

/** True if the member's device is set to reduce motion. */
export const useReducedMotion = () => useSyncExternalStore(wish.subscribe, wish.read);
