import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import type { PaymentLine } from '../records';
import { firstDay, linesFrom, MOST_LINES, newLine } from '../rules/paymentLines';
import { PaymentHistory, payment } from '../state';

const { actions } = payment;

/** The store keeps the payments for dental plans separate. */
const LISTS = {
  health: { read: 'healthPayments', change: actions.changeHealthPayments },
  dental: { read: 'dentalPayments', change: actions.changeDentalPayments },
} as const;

/**
 * Up to five payments for one plan. A visit starts with one empty payment, or with those that were `left` when a
 * session ended. Visiting another page changes nothing.
 */
export function usePaymentLines(
  plan: PlanDetail,
  source: 'today' | 'schedule',
  left?: readonly PaymentLine[],
) {
  const texts = useTexts('payments');
  const { cancel, ok } = useTexts('general');
  const { dispatch, getState } = useStore<object>();
  const [hasBegun, begin] = useKeptState('begun', false);
  const isDental = plan.products?.[0]?.productType?.toLowerCase() === 'dental';
  const { read, change } = LISTS[isDental ? 'dental' : 'health'];
  const lines = useSelector((root: object) => payment.read(root)[read]) ?? [];
  const day = firstDay(source, plan.invoiceDueDt);

  const start = useEffectEvent(() => {
    const { contractId, accountConfigId } = plan;
    dispatch(actions.paymentMethodsRequest({ accountConfigId }));
    dispatch(PaymentHistory.actions.actionPaymentHistoryRequest({ contractId, accountConfigId }));
    if (hasBegun) return;
    begin(true);
    const first = left ? linesFrom(left, day) : [newLine([], day)];
    dispatch(actions.changeHealthPayments(first));
    dispatch(actions.changeDentalPayments(first));
    dispatch(actions.changePayHealth(!isDental));
    dispatch(actions.changePayDental(isDental));
    dispatch(actions.changeSchedulePayEmail(null));
  });
  useEffect(() => start(), []);

  const put = (next: readonly PaymentLine[]) => void dispatch(change(next));
  /**
   * Reads the latest lines, because leaving a field updates twice in a row: first its value, then whether it is valid.
   */
  const now = () => payment.read(getState())[read] ?? [];
  const removePay = (id: number) => put(lines.filter(line => line.id !== id));
  return {
    lines,
    put,
    updatePaymentData: (id: number, changed: Partial<PaymentLine>) =>
      put(now().map(line => (line.id === id ? { ...line, ...changed } : line))),
    handlePayment: () => {
      if (lines.length < MOST_LINES) return put([...lines, newLine(lines, day)]);
      showAlert({
        title: texts.payments,
        message: texts.scheduledPaymentsReached,
        buttons: [{ title: ok }],
        dismissable: false,
      });
    },
    removePayment: (id: number) =>
      showAlert({
        title: texts.cancelOrRemovePayment,
        message: texts.confirmToRemovePayment,
        buttons: [
          { title: cancel, cancels: true },
          { title: texts.confirm, onPress: () => removePay(id) },
        ],
        dismissable: false,
      }),
  };
}
