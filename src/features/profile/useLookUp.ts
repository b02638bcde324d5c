import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { myAccount } from '@/member/account';
import type { MemberAccount } from '@/services/member/account';
import { ask } from '@/slices/flowMiddleware';

/**
 * Reads the account again, to see whether a change has arrived. Nothing where the plan doesn't tell. `alsoShown` asks for
 * what else tells of the change: after a lost answer, nobody has asked yet.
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
