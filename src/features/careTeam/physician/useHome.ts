import { useEffect, useEffectEvent, useState } from 'react';
import { useChosenPlace } from '@/care/place/useChosenPlace';
import { useHomeAddress } from '@/care/place/useHomeAddress';
import { useKeptState } from '@/navigation/useModule';

/**
 * Begins a search around the member's home, wherever they have looked before: who is seen first should be near. With
 * `stays` it never leaves. Some members have no address on record.
 */
export function useHome({ stays = false } = {}): 'searched' | 'awaited' | 'unknown' {
  const { place, goHome } = useChosenPlace();
  const isAnswered = useHomeAddress();
  const [hasBegun, setBegun] = useKeptState('home', false);
  const isThere = stays ? place?.selectedLocation === 'homeLocation' : hasBegun;
  const isKnown = goHome !== undefined;

  const go = useEffectEvent(() => {
    goHome?.();
    setBegun(true);
  });
  useEffect(() => {
    if (!isThere && isKnown) go();
  }, [isThere, isKnown]);

  // Whoever asks for the account again must not take away the page that asks.
  const [isLost, setLost] = useState(false);
  if (!isLost && !isKnown && isAnswered) setLost(true);
  if (isThere) return 'searched';
  return isLost && !isKnown ? 'unknown' : 'awaited';
}
