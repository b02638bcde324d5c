import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { myAccount } from '@/member/account';
import type { IdCardRecord } from '@/services/member/idCard';
import type { Generation } from '../generation';

/** Where a new card would go. The account is only asked when nobody has yet. */
export function useMailAddress(card: IdCardRecord, addressOf: Generation['addressOf']) {
  const dispatch = useDispatch();
  const { myAccountSuccess, myAccountFetching, myAccountError } = useSelector(myAccount.read);
  const address = addressOf(card, myAccountSuccess?.data?.addresses ?? []);
  const load = () => dispatch(myAccount.actions.actionMyAccountRequest({}));
  const loadFirst = useEffectEvent(() => {
    if (!address && !myAccountSuccess && !myAccountFetching) load();
  });
  useEffect(() => loadFirst(), []);

  const missing = myAccountSuccess ? 'empty' : myAccountError ? 'failed' : 'loading';
  return { address, state: address ? 'shown' : missing, load } as const;
}
