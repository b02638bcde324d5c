import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { myAccount } from '@/member/account';
import { useAccountRules } from '@/member/account/useAccountRules';
import { accountRequests } from './accountRequests';

/** Asks for what the account's pages show, whichever of them opens first: most of it once the plan has said what it allows. */
export function useAccountData() {
  const { dispatch, getState } = useStore<object>();
  const isAllowed = useSelector((root: object) => myAccount.read(root).accountConfigSuccess !== null);
  useAccountRules();
  const ask = useEffectEvent(() => {
    for (const request of accountRequests(getState())) dispatch(request);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rights allow more
  useEffect(() => ask(), [isAllowed]);
}
