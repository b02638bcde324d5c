import { type RefObject, useEffect } from 'react';
import type { ViewInstance } from 'react-native';
import { lastPress } from './lastPress';

/**
 * For an area far from the button that has just changed it, such as a bar below a long list. The next press of the Tab
 * key leads from that button to the area, and Shift and Tab lead back. After that, the key works as usual.
 */
export function useNextStop(area: RefObject<ViewInstance | null>, change: number) {
  useEffect(() => {
    const pressed = document.activeElement;
    const stop = (area.current as unknown as HTMLElement | null)?.querySelector<HTMLElement>(
      '[tabindex="0"], button',
    );
    if (!change || !stop || !lastPress() || !(pressed instanceof HTMLElement)) return undefined;
    let isLed = false;
    const lead = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      const [from, to] = isLed ? [stop, pressed] : [pressed, stop];
      const leads = document.activeElement === from && event.shiftKey === isLed && to.isConnected;
      if (leads) {
        event.preventDefault();
        to.focus();
      }
      if (isLed || !leads) document.removeEventListener('keydown', lead);
      isLed = leads;
    };
    document.addEventListener('keydown', lead);
    return () => document.removeEventListener('keydown', lead);
  }, [area, change]);
}
