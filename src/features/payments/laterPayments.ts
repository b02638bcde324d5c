import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { listState } from '@/module/listState';
import { getPlanDetails } from './selectors';
import { payment, SchedulePaymentHistory } from './state';

interface Held {
  data: unknown;
  error: unknown;
}

/** Existing data stays visible while it is loaded again. */
const stateOf = ({ data, error }: Held) =>
  data ? ('shown' as const) : error ? ('failed' as const) : ('loading' as const);

/** The scheduled payments. They are loaded by the payment center and after each change. */
export function useSchedules() {
  const { dispatch } = useStore();
  const {
    schedulePaymentHistorySuccess: data,
    schedulePaymentHistoryFailure: error,
    schedulePaymentHistoryFetching: isAsked,
  } = useSelector(SchedulePaymentHistory.read);
  // If an earlier list was empty, there may still be payments now.
  const known = data?.length || !(error || isAsked) ? data : null;
  const retry = () => dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  return { state: listState(stateOf({ data: known, error }), data), schedules: data ?? [], retry };
}

/** Whether the saved cards and accounts of all plans have loaded. `getMethods` returns those of one plan. */
export function useMethodsState() {
  const { dispatch } = useStore();
  const { paymentMethodsData: data, paymentMethodsError: error } = useSelector(payment.read);
  return {
    state: stateOf({ data, error }),
    retry: () => dispatch(payment.actions.paymentMethodsRequest({})),
  };
}

/** Also loads them when the page opens, once the plans are known. */
export function useSavedMethods() {
  const { dispatch } = useStore();
  const isForPlans = useSelector(getPlanDetails).length > 0;
  useEffect(() => {
    if (isForPlans) dispatch(payment.actions.paymentMethodsRequest({}));
  }, [dispatch, isForPlans]);
  return useMethodsState();
}
