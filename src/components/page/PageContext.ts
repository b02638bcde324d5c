import { createContext, type RefObject, useEffect, useRef } from 'react';

/** Whether the surrounding page is open, and not just opening. Null for what opens a page of its own. */
export const PageContext = createContext<RefObject<boolean> | null>(null);

/** For the page itself, which React unmounts before its content. */
export function useOpenPage() {
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return isHere;
}
