import { createContext, useContext, useEffect, useEffectEvent } from 'react';

/** Tells the header above of the step on show, and of the way out of it. */
export const HeaderBack = createContext((_step: { goBack?: () => void }) => {});

/** While a page shows a step of its own, the header's way back leads out of that step first. */
export function useHeaderBack(goBack: () => void, isActive: boolean) {
  const tell = useContext(HeaderBack);
  const back = useEffectEvent(goBack);
  useEffect(() => {
    if (!isActive) return;
    tell({ goBack: () => back() });
    return () => tell({});
  }, [tell, isActive]);
}
