import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useAskAgain } from '@/components/page/useAskAgain';
import { getOpenPlanDetail, getScheduledPayments } from '@/features/payments/selectors';
import { payment } from '@/features/payments/state';
import { whatToPay } from '@/member/payments/whatToPay';

/**
 * Who pays for the plan, and whether anything is currently due. The home usually knows this already. Otherwise it is
 * loaded here.
 */
export function useOpenPremium() {
  const { dispatch } = useStore<object>();
  const plan = useSelector(getOpenPlanDetail);
  const schedules = useSelector(getScheduledPayments);
  const isAsked = useSelector((root: object) => payment.read(root).accountBalfetching);
  const [hasBegun, setBegun] = useState(false);
  const load = () => dispatch(payment.actions.accountBalanceRequest({}));
  const begin = useEffectEvent(() => {
    if (!plan && !isAsked) load();
    setBegun(true);
  });
  useEffect(() => begin(), []);
  const isMissing = !plan && hasBegun && !isAsked;
  useAskAgain(isMissing ? 'failed' : 'shown', load);
  return {
    plan,
    isMissing,
    load,
    /** Undefined while unknown. */
    isDue: plan && whatToPay([plan], schedules).kind === 'due',
  };
}
