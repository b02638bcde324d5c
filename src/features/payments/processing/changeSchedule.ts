import type { PaymentFailureRecord } from '@/member/paymentFailure';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import { ask } from '@/slices/flowMiddleware';
import type { PaymentOrder } from '../rules/order';
import { SchedulePaymentHistory } from '../state';
import type { PaymentOutcome, PaymentStore } from './outcome';

const { updateScheduledPaymentRequest, schedulePaymentHistoryRequest } = SchedulePaymentHistory.actions;

/** Changes a planned payment. Sent twice, the change is the same; whether it arrived stands in the list. */
export async function changeSchedule(store: PaymentStore, order: PaymentOrder): Promise<PaymentOutcome> {
  const { paymentScheduleId = '', lines, email } = order;
  const [line] = lines;
  if (!line) return { ended: 'notPaid' };
  const { plan, amount, date, method } = line;
  const sent = await ask(
    store,
    updateScheduledPaymentRequest({
      paymentScheduleId,
      contractId: plan.contractId,
      receiptEmailAddress: email?.trim(),
      nextScheduledDate: date,
      amountToPay: amount,
      paymentMethodId: method.paymentMethodId,
    }),
  );
  if (sent.ended === 'void') return { ended: 'void' };
  const list = await ask(store, schedulePaymentHistoryRequest());
  const schedules = list.ended === 'succeeded' ? (list.answer as ScheduledPayment[]) : undefined;
  const now = schedules?.find(schedule => schedule.paymentScheduleId === paymentScheduleId);
  const isChanged = now ? now.amountToPay === amount && now.nextScheduledDate === date : undefined;
  if (sent.ended === 'succeeded' || isChanged)
    return { ended: 'paid', payments: [{ paymentScheduleId, scheduledDate: date, amountPaid: amount }] };
  const { statusCode } = (sent.failure ?? {}) as Partial<PaymentFailureRecord>;
  if (statusCode && statusCode < 500) return { ended: 'refused' };
  return { ended: schedules ? 'notPaid' : 'notKnown' };
}
