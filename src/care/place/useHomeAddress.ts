import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAskAgain } from '@/components/page/useAskAgain';
import { myAccount } from '@/member/account';

/** Loads the account, which has the member's address. True once it has arrived or failed. */
export function useHomeAddress() {
  const dispatch = useDispatch();
  const { myAccountSuccess, myAccountError } = useSelector(myAccount.read);
  const askPlan = () => dispatch(myAccount.actions.actionMyAccountRequest({}));
  const learn = useEffectEvent(() => {
    if (!myAccountSuccess) void askPlan();
  });
  useEffect(() => learn(), []);
  useAskAgain(myAccountError && !myAccountSuccess ? 'failed' : 'shown', askPlan);
  return myAccountSuccess !== null || myAccountError !== null;
}
