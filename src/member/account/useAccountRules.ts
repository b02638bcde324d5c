import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { myAccount } from '../account';

/** Asks what the signed-in person may change of the account, unless the home has learned it already. */
export function useAccountRules() {
  const dispatch = useDispatch();
  const { accountConfigSuccess, accountConfigFetching } = useSelector(myAccount.read);
  const learn = useEffectEvent(() => {
    if (!accountConfigSuccess && !accountConfigFetching)
      dispatch(myAccount.actions.getAccountConfigRequest());
  });
  useEffect(() => learn(), []);
}
