import { useEffect, useRef } from 'react';

/** A second tap within this time belongs to the first. */
const DOUBLE = 200;

/** Tells one tap from two: a single one counts once no second has come. */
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
