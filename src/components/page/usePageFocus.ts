import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/**
 * Puts a phone's screen reader at the beginning of a new page. It would do so by itself only where the app's navigators
 * turn to one, and inside a feature they don't.
 */
export function usePageFocus(main: RefObject<View | null>) {
  useEffect(() => {
    if (main.current) AccessibilityInfo.sendAccessibilityEvent(main.current, 'focus');
  }, [main]);
}
