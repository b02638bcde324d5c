import { createContext, type RefObject, useEffect, useRef, useState } from 'react';

export interface OpenPage {
  /** Not yet while it opens. */
  isHere: RefObject<boolean>;
}

/** The page that something stands on. What calls up a page of its own stands on none. */
export const PageContext = createContext<OpenPage | null>(null);

/** For the page itself. React takes it away before what stands on it. */
export function useOpenPage(): OpenPage {
  const isHere = useRef(false);
  const [page] = useState({ isHere });
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return page;
}
