import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { payment } from './state';

/** Asks whether the plans take payments now: `getPaymentStop` tells. Every form that begins a payment needs to know. */
export function useAskForStops() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(payment.actions.getApoRequest({}));
  }, [dispatch]);
}
