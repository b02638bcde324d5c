import { createContext, useContext, useEffect, useEffectEvent } from 'react';

/** Takes the way back in the header above; nothing gives it up. */
export const HeaderBack = createContext((_goBack?: () => void) => {});

/** While a page shows a step of its own, the header's way back leads out of that step first. */
export function useHeaderBack(goBack: () => void, isActive: boolean) {
  const take = useContext(HeaderBack);
  const back = useEffectEvent(goBack);
  useEffect(() => {
    if (!isActive) return;
    take(() => back());
    return () => take();
  }, [take, isActive]);
}
