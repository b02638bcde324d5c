import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { NO_RIGHT } from '@/services/response';
import { myAccount } from '../account';

/** Fetches what the signed-in person may change in the account, unless the home has done so already. */
export function useAccountRules() {
  const { dispatch, getState } = useStore<object>();
  const { accountConfigSuccess, accountConfigFetching, accountConfigError } = useSelector(myAccount.read);
  const learn = () => {
    // Another part of the page may have asked since.
    const now = myAccount.read(getState());
    if (!now.accountConfigSuccess && !now.accountConfigFetching)
      dispatch(myAccount.actions.getAccountConfigRequest());
  };
  const learnFirst = useEffectEvent(learn);
  useEffect(() => learnFirst(), []);
  const hasFailed = accountConfigError && !accountConfigFetching;
  const failed = accountConfigError?.response?.status === NO_RIGHT ? 'refused' : 'failed';
  const state = accountConfigSuccess ? 'shown' : hasFailed ? failed : 'loading';
  return { state, retry: learn } as const;
}
