import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** `<Pressable ref={useFocusWhen(isChosen)}>` takes the focus when that becomes true, or is true at first. */
export function useFocusWhen(takesFocus: boolean) {
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    if (!takesFocus) return;
    const focus = () => view.current?.focus();
    // A window first has to remember what had the focus, so that it can return it.
    queueMicrotask(focus);
    // Over another window, the first try fails: the one below still takes the focus back.
    const timer = setTimeout(focus);
    return () => clearTimeout(timer);
  }, [takesFocus]);
  return view;
}
