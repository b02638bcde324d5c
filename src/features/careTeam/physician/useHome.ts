import { useEffect, useEffectEvent, useState } from 'react';
import { useChosenPlace } from '@/care/place/useChosenPlace';
import { useHomeAddress } from '@/care/place/useHomeAddress';
import { useKeptState } from '@/navigation/useModule';

/**
 * Starts a search near the member's home, even if they searched elsewhere before, because a primary care physician
 * should be near. With `stays`, the search can't leave the home. Some members have no address on record.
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

  // Remembers that the address is missing, so that loading the account again doesn't hide the page with the button for
  // it.
  const [isLost, setLost] = useState(false);
  if (!isLost && !isKnown && isAnswered) setLost(true);
  if (isThere) return 'searched';
  return isLost && !isKnown ? 'unknown' : 'awaited';
}
