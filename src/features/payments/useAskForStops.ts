import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { payment } from './state';

/**
 * Checks whether the plans currently accept payments, which `getPaymentStop` returns. Needed by all forms that start a
 * payment.
 */
export function useAskForStops() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(payment.actions.getApoRequest({}));
  }, [dispatch]);
}
