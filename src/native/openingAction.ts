import { type AccessibilityProps, Platform } from 'react-native';

/**
 * For what is marked as open or closed. An Android's screen reader offers to change that, and says that it did, whether
 * anything happens or not.
 */
export const openingAction = (isOpen: boolean, toggle: () => void): AccessibilityProps =>
  Platform.OS === 'android'
    ? { accessibilityActions: [{ name: isOpen ? 'collapse' : 'expand' }], onAccessibilityAction: toggle }
    : {};
