import { type AccessibilityProps, Platform } from 'react-native';

/**
 * Marks what opens and closes. An Android's screen reader offers to do that too, and says that it did, whether anything
 * happens or not.
 */
export const unfolding = (isOpen: boolean, toggle?: () => void): AccessibilityProps => ({
  'aria-expanded': isOpen,
  ...(toggle && Platform.OS === 'android'
    ? { accessibilityActions: [{ name: isOpen ? 'collapse' : 'expand' }], onAccessibilityAction: toggle }
    : null),
});
