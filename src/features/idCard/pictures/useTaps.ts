import { useEffect, useRef } from 'react';

/** In milliseconds. A second tap within this time makes a double tap. */
const DOUBLE = 200;

/** Distinguishes single and double taps. A single tap only counts after the time for a second one is over. */
export function useTaps({ once, twice }: { once: () => void; twice: () => void }) {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(waiting.current), []);
  return () => {
    if (waiting.current !== undefined) {
      clearTimeout(waiting.current);
      waiting.current = undefined;
      return twice();
    }
    waiting.current = setTimeout(() => {
      waiting.current = undefined;
      once();
    }, DOUBLE);
  };
}
