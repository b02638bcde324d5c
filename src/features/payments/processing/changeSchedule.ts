import type { PaymentFailureRecord } from '@/member/paymentFailure';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import { isCertainRefusal } from '@/services/response';
import { ask } from '@/slices/flowMiddleware';
import type { PaymentOrder } from '../rules/order';
import { SchedulePaymentHistory } from '../state';
import type { PaymentOutcome, PaymentStore } from './outcome';

const { updateScheduledPaymentRequest, schedulePaymentHistoryRequest } = SchedulePaymentHistory.actions;

/**
 * Changes a planned payment. Sent twice, the change is the same. Where the answer is lost, the list tells whether it
 * arrived; a refusal is one whatever stands there.
 */
export async function changeSchedule(store: PaymentStore, order: PaymentOrder): Promise<PaymentOutcome> {
  const { paymentScheduleId = '', lines, email } = order;
  const [line] = lines;
  if (!line) return { ended: 'notPaid' };
  const { plan, amount, date, method } = line;
  const address = email?.trim();
  const sent = await ask(
    store,
    updateScheduledPaymentRequest({
      paymentScheduleId,
      contractId: plan.contractId,
      receiptEmailAddress: address,
      nextScheduledDate: date,
      amountToPay: amount,
      paymentMethodId: method.paymentMethodId,
    }),
  );
  if (sent.ended === 'void') return { ended: 'void' };
  const list = await ask(store, schedulePaymentHistoryRequest());
  const schedules = list.ended === 'succeeded' ? (list.answer as ScheduledPayment[]) : undefined;
  const now = schedules?.find(schedule => schedule.paymentScheduleId === paymentScheduleId);
  const isChanged =
    now?.amountToPay === amount &&
    now.nextScheduledDate === date &&
    now.paymentMethodId === method.paymentMethodId &&
    (now.receiptEmailAddress ?? address) === address;
  const status = sent.ended === 'succeeded' ? 200 : (sent.failure as PaymentFailureRecord | null)?.statusCode;
  if (isCertainRefusal(status)) return { ended: 'refused', status };
  if (sent.ended === 'succeeded' || isChanged)
    return { ended: 'paid', payments: [{ paymentScheduleId, scheduledDate: date, amountPaid: amount }] };
  // One that is planned no more may have been taken by now.
  return { ended: now ? 'notPaid' : 'notKnown' };
}
