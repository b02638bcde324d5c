import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { myAccount } from '@/member/account';
import type { MemberAccount } from '@/services/member/account';
import { ask } from '@/slices/flowMiddleware';

/**
 * Loads the account again to check whether a change has been saved. Undefined if that can't be found out. `alsoShown`
 * lists further data to reload, which is needed if the answer to the change was lost.
 */
export function useLookUp() {
  const store = useStore<object>();
  return async (
    hasArrived: (account: MemberAccount) => boolean,
    alsoShown: readonly UnknownAction[] = [],
  ): Promise<boolean | undefined> => {
    const outcome = await ask(store, myAccount.actions.actionMyAccountRequest({}));
    const account = outcome.ended === 'succeeded' ? outcome.answer?.data : undefined;
    const isThere = account && hasArrived(account);
    if (isThere) alsoShown.forEach(store.dispatch);
    return isThere;
  };
}
