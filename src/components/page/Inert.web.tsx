/*
 * Blocks a part of the page through the browser's `inert` property and puts the focus back
 * afterwards.
 */
import { useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { InertProps } from './Inert';

export function Inert({ isInert, takesFocus = false, ...view }: InertProps) {
  const area = useRef<ViewInstance>(null);
  const lastFocused = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    // Read before `inert` is set, because the browser takes the focus from what becomes inert.
    const focused = document.activeElement;
    element.inert = isInert;
    if (!isInert) (takesFocus ? element : lastFocused.current)?.focus();
    else lastFocused.current = element.contains(focused) ? (focused as HTMLElement) : null;
  }, [isInert, takesFocus]);
  return <View ref={area} tabIndex={takesFocus ? -1 : undefined} {...view} />;
}
