import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useOldAnswer } from '@/components/page/useOldAnswer';
import { myAccount } from '@/member/account';
import { useAccountRules } from '@/member/account/useAccountRules';
import { ask } from '@/slices/flowMiddleware';
import { accountRequests, oldAnswers } from './accountRequests';

/**
 * Loads the data for all pages of the account, whichever opens first. Most of it can only be requested once the
 * member's rights are known. The data may have changed on another device, so each opening loads it again, while the
 * stored data stays visible.
 */
export function useAccountData() {
  const store = useStore<object>();
  const { dispatch, getState } = store;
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
  const since = useSelector((root: object) => {
    const moments = oldAnswers(root).map(old => old.since ?? Number.POSITIVE_INFINITY);
    return moments.length ? Math.min(...moments) : undefined;
  });
  useOldAnswer(
    since !== undefined,
    () => Promise.all(oldAnswers(getState()).map(({ request }) => ask(store, request))),
    since,
  );
}
