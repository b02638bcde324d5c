import { createContext, type RefObject, useEffect, useRef } from 'react';

/** Whether the page that something stands on is there, and not only opening. What calls up a page of its own has none. */
export const PageContext = createContext<RefObject<boolean> | null>(null);

/** For the page itself. React takes it away before what stands on it. */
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
