import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { payment } from '../state';

/** The editors' information about ways to pay outside the app. */
export function useWaysToPay() {
  const dispatch = useDispatch();
  const { paymentslist, error, fetching } = useSelector(payment.read);
  const ask = () => void dispatch(payment.actions.paymentsRequest());
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads only when the page opens
  useEffect(ask, []);
  const ways = paymentslist?.ways ?? [];
  const missing = !fetching && (error || paymentslist) ? ('failed' as const) : ('loading' as const);
  return {
    state: ways.length ? ('shown' as const) : missing,
    ways,
    details: paymentslist?.details ?? [],
    ask,
  };
}
