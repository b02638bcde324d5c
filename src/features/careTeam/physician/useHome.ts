import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useChosenPlace } from '@/care/place/useChosenPlace';
import { myAccount } from '@/member/account';

/** Searches around the member's home, wherever they have looked before. Some have no address on record. */
export function useHome(): 'searched' | 'awaited' | 'unknown' {
  const dispatch = useDispatch();
  const { place, goHome } = useChosenPlace();
  const { myAccountSuccess, myAccountError } = useSelector(myAccount.read);
  const isAtHome = place?.selectedLocation === 'homeLocation';
  const isKnown = goHome !== undefined;

  const learn = useEffectEvent(() => {
    if (!myAccountSuccess) dispatch(myAccount.actions.actionMyAccountRequest({}));
  });
  useEffect(() => learn(), []);
  const go = useEffectEvent(() => goHome?.());
  useEffect(() => {
    if (!isAtHome && isKnown) go();
  }, [isAtHome, isKnown]);

  if (isAtHome) return 'searched';
  return !isKnown && (myAccountSuccess || myAccountError) ? 'unknown' : 'awaited';
}
