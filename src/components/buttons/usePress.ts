import { useRef, useState } from 'react';

/** What a press does: when it returns a promise, it can't be pressed again until that has settled. */
export type Press = () => unknown;

export function usePress(press: Press | undefined, isBusy = false) {
  const running = useRef(false);
  const [isRunning, setRunning] = useState(false);

  const pressOnce = async () => {
    if (running.current || isBusy) return;
    const result = press?.();
    if (!(result instanceof Promise)) return;
    running.current = true;
    setRunning(true);
    try {
      await result;
    } finally {
      running.current = false;
      setRunning(false);
    }
  };
  return { pressOnce, isBusy: isBusy || isRunning };
}
