import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** `<Pressable ref={useFocusWhen(isChosen)}>` takes the focus when that becomes true, also as it is first drawn. */
export function useFocusWhen(takesFocus: boolean) {
  const view = useRef<View>(null);
  useEffect(() => {
    // A window notes first who had the focus, to give it back.
    if (takesFocus) queueMicrotask(() => view.current?.focus());
  }, [takesFocus]);
  return view;
}
