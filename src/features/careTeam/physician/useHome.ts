import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useChosenPlace } from '@/care/place/useChosenPlace';
import { myAccount } from '@/member/account';
import { useKeptState } from '@/navigation/useModule';

/**
 * Begins a search around the member's home, wherever they have looked before: who is seen first should be near. With
 * `stays` it never leaves. Some members have no address on record.
 */
export function useHome({ stays = false } = {}): 'searched' | 'awaited' | 'unknown' {
  const dispatch = useDispatch();
  const { place, goHome } = useChosenPlace();
  const { myAccountSuccess, myAccountError } = useSelector(myAccount.read);
  const [hasBegun, setBegun] = useKeptState('home', false);
  const isThere = stays ? place?.selectedLocation === 'homeLocation' : hasBegun;
  const isKnown = goHome !== undefined;

  const learn = useEffectEvent(() => {
    if (!myAccountSuccess) dispatch(myAccount.actions.actionMyAccountRequest({}));
  });
  useEffect(() => learn(), []);
  const go = useEffectEvent(() => {
    goHome?.();
    setBegun(true);
  });
  useEffect(() => {
    if (!isThere && isKnown) go();
  }, [isThere, isKnown]);

  // Whoever asks for the account again must not take away the page that asks.
  const [isLost, setLost] = useState(false);
  if (!isLost && !isKnown && (myAccountSuccess || myAccountError)) setLost(true);
  if (isThere) return 'searched';
  return isLost && !isKnown ? 'unknown' : 'awaited';
}
