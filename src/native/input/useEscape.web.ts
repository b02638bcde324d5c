import { useEffect, useEffectEvent } from 'react';

/** Closes with the Escape key what no window of its own holds, such as the side menu. */
export function useEscape(close: () => void, isActive: boolean) {
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'Escape') close();
  });
  useEffect(() => {
    if (!isActive) return;
    const listener = (event: KeyboardEvent) => press(event);
    document.addEventListener('keyup', listener);
    return () => document.removeEventListener('keyup', listener);
  }, [isActive]);
}
