import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { myAccount } from '@/member/account';
import { useAccountRules } from '@/member/account/useAccountRules';
import { accountRequests } from './accountRequests';

/**
 * Loads the data for all pages of the account, whichever opens first. Most of it can only be requested once the
 * member's rights are known. The data may have changed on another device, so each opening loads it again, while the
 * stored data stays visible.
 */
export function useAccountData() {
  const { dispatch, getState } = useStore<object>();
  const isAllowed = useSelector((root: object) => myAccount.read(root).accountConfigSuccess !== null);
  useAccountRules();
  const asked = useRef(new Set<string>());
  const askAll = useEffectEvent(() => {
    for (const request of accountRequests(getState())) {
      if (!asked.current.has(request.type)) dispatch(request);
      asked.current.add(request.type);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: more requests are allowed once the rights are known
  useEffect(() => askAll(), [isAllowed]);
}
