import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** `<Pressable ref={useFocusWhen(isChosen)}>` takes the focus when that becomes true, also as it is first drawn. */
export function useFocusWhen(takesFocus: boolean) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (!takesFocus) return;
    const focus = () => view.current?.focus();
    // A window notes first who had the focus, to give it back.
    queueMicrotask(focus);
    // One over another is still behind that one then, which takes the focus back.
    const timer = setTimeout(focus);
    return () => clearTimeout(timer);
  }, [takesFocus]);
  return view;
}
