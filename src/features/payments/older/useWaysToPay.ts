import { useSelector, useStore } from 'react-redux';
import { payment } from '../state';

/** What the plan's editors say about paying elsewhere. The first payment page asks for it. */
export function useWaysToPay() {
  const { dispatch } = useStore();
  const { paymentslist, error, fetching } = useSelector(payment.read);
  const state: 'shown' | 'failed' | 'loading' | 'empty' = paymentslist
    ? 'shown'
    : fetching
      ? 'loading'
      : error
        ? 'failed'
        : 'empty';
  return {
    state,
    ways: paymentslist?.ways ?? [],
    details: paymentslist?.details ?? [],
    ask: () => void dispatch(payment.actions.paymentsRequest()),
  };
}
