import { type AccessibilityProps, Platform } from 'react-native';

/**
 * Marks something that opens and closes. Android's screen reader also offers these actions itself, and claims
 * that they worked even if nothing handles them.
 */
export const unfolding = (isOpen: boolean, toggle?: () => void): AccessibilityProps => ({
  'aria-expanded': isOpen,
  ...(toggle && Platform.OS === 'android'
    ? { accessibilityActions: [{ name: isOpen ? 'collapse' : 'expand' }], onAccessibilityAction: toggle }
    : null),
});
