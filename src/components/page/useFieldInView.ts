import { useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, Keyboard, TextInput, type ViewInstance } from 'react-native';

/** In milliseconds: the page becomes shorter a moment after the keyboard has opened. */
const MOMENT = 100;

/**
 * An iPhone doesn't scroll to the field for which its keyboard has opened, so the end of the shorter page may hide it.
 * The returned ref is for the view that contains all fields.
 */
export function useFieldInView(showAll: (field: HostInstance) => void) {
  const content = useRef<ViewInstance>(null);
  const show = useEffectEvent(() => {
    const field = TextInput.State.currentlyFocusedInput();
    const room = Keyboard.metrics()?.screenY ?? 0;
    if (!field || !content.current) return;
    // Fails for a field on another page.
    field.measureLayout(content.current, (_x, _y, _width, height) => {
      // In a long letter, the member has pressed the line that they want to change.
      if (height < room / 2) showAll(field);
    });
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const listener = Keyboard.addListener('keyboardDidShow', () => {
      timer = setTimeout(() => show(), MOMENT);
    });
    return () => {
      clearTimeout(timer);
      listener.remove();
    };
  }, []);
  return content;
}
