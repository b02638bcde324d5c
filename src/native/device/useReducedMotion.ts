import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { observable } from '../observable';

const wish = observable(false);

void AccessibilityInfo.isReduceMotionEnabled().then(wish.change);
AccessibilityInfo.addEventListener('reduceMotionChanged', wish.change);

/** True when the member's device asks for less movement. */
export const useReducedMotion = () => useSyncExternalStore(wish.subscribe, wish.read);
