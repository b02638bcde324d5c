import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type ViewInstance } from 'react-native';

/**
 * Moves a phone's screen reader to the start of a new page. This only happens by itself when the app's
 * navigators change the page, not within a feature.
 */
export function usePageFocus(main: RefObject<ViewInstance | null>) {
  useEffect(() => {
    if (main.current) AccessibilityInfo.sendAccessibilityEvent(main.current, 'focus');
  }, [main]);
}
