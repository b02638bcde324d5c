import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { listState } from '@/module/listState';
import { payment, SchedulePaymentHistory } from './state';

interface Held {
  data: unknown;
  error: unknown;
}

/** What is there stays on show while it is asked for anew. */
const stateOf = ({ data, error }: Held) =>
  data ? ('shown' as const) : error ? ('failed' as const) : ('loading' as const);

/** The payments that are planned. The payment center asks for them, and so does whatever changes them. */
export function useSchedules() {
  const { dispatch } = useStore();
  const {
    schedulePaymentHistorySuccess: data,
    schedulePaymentHistoryFailure: error,
    schedulePaymentHistoryFetching: isAsked,
  } = useSelector(SchedulePaymentHistory.read);
  // That there was nothing before doesn't say that there is nothing now.
  const known = data?.length || !(error || isAsked) ? data : null;
  const retry = () => dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  return { state: listState(stateOf({ data: known, error }), data), schedules: data ?? [], retry };
}

/** Whether the saved cards and accounts of all plans are here. `getMethods` gives those of one. */
export function useMethodsState() {
  const { dispatch } = useStore();
  const { paymentMethodsData: data, paymentMethodsError: error } = useSelector(payment.read);
  return {
    state: stateOf({ data, error }),
    retry: () => dispatch(payment.actions.paymentMethodsRequest({})),
  };
}

/** Asks for them too, as soon as the page opens. */
export function useSavedMethods() {
  const { dispatch } = useStore();
  useEffect(() => {
    dispatch(payment.actions.paymentMethodsRequest({}));
  }, [dispatch]);
  return useMethodsState();
}
