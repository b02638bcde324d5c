import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { payment, SchedulePaymentHistory } from './state';

/**
 * Checks whether the plans currently accept payments, which `getPaymentStop` returns, and what is already scheduled,
 * perhaps on another device. Needed by all forms that start a payment.
 */
export function useAskBeforePaying() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(payment.actions.getApoRequest({}));
    dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  }, [dispatch]);
}
