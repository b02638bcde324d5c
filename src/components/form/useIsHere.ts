import { useEffect, useRef } from 'react';

/** Whether the screen is still open when an answer comes. */
export function useIsHere() {
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return isHere;
}
