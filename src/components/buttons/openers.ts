import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, type ViewInstance } from 'react-native';

/** In milliseconds: what opens later than this after a press was not opened by it. */
const SOON = 500;
/** In milliseconds. Screen readers on phones only find what is already drawn. */
const DRAWN = 100;

interface Opener {
  name: string;
  button: RefObject<ViewInstance | null>;
  at: number;
}

let pressed: Opener | undefined;
/** The button whose window has closed. It may be drawn anew. */
let awaited: Opener | undefined;

export const readFrom = (view: RefObject<HostInstance | null>) =>
  setTimeout(() => {
    if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, DRAWN);

/** For a button: a phone's screen reader returns to it when what it has opened closes. */
export function useOpener(name: string) {
  const button = useRef<ViewInstance>(null);
  useEffect(() => {
    if (awaited?.name !== name) return;
    awaited = undefined;
    readFrom(button);
  }, [name]);
  return {
    button,
    notePress: () => {
      pressed = { name, button, at: Date.now() };
    },
  };
}

/** The button that was just pressed. Only the first caller gets it. */
export function takePressed() {
  const opener = pressed && Date.now() - pressed.at < SOON ? pressed : undefined;
  pressed = undefined;
  return opener;
}

export function giveBackTo(opener: Opener) {
  awaited = opener;
  setTimeout(() => {
    if (awaited !== opener) return;
    awaited = undefined;
    readFrom(opener.button);
  }, DRAWN);
}
