import { createContext, useContext, useEffect, useEffectEvent } from 'react';

/** Tells the header about the current step of a page, and how to leave it. */
export const HeaderBack = createContext((_step: { goBack?: () => void }) => {});

/** While a page shows one of its steps, the header's back button leaves that step first. */
export function useHeaderBack(goBack: () => void, isActive: boolean) {
  const tell = useContext(HeaderBack);
  const back = useEffectEvent(goBack);
  useEffect(() => {
    if (!isActive) return;
    tell({ goBack: () => back() });
    return () => tell({});
  }, [tell, isActive]);
}
