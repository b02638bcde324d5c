import { useEffect, useEffectEvent } from 'react';

/** For anything that isn't in a window of its own, such as the side menu: the Escape key closes it. */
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
