/*
 * Switches an area of the page off and on through the element's inert property, and moves the
 * focus to suit.
 */
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { InertProps } from './Inert';

export function Inert({ isInert, takesFocus = false, ...view }: InertProps) {
  const area = useRef<View>(null);
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    if (!isInert) {
      if (takesFocus) element.focus();
      return;
    }
    // Whoever had the focus gets it back.
    const focused = element.contains(document.activeElement) ? document.activeElement : null;
    // The focus has to be read before this, because an inert element can't keep it.
    element.inert = true;
    return () => {
      element.inert = false;
      if (focused instanceof HTMLElement) focused.focus();
    };
  }, [isInert, takesFocus]);
  // With -1 code can focus the area, but the Tab key passes it by.
  return <View ref={area} tabIndex={takesFocus ? -1 : undefined} {...view} />;
}
