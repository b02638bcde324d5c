import { getLanguageContent } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { confirmationOf, purchaseEvent } from '../rules/receipt';
import { payment } from '../state';
import { isLater, type PaymentOrder } from './order';
import type { PaymentOutcome, PaymentStore } from './outcome';

/** What follows a payment from today's form: its confirmation page has something to show, and it is counted. */
export function report({ dispatch, getState }: PaymentStore, order: PaymentOrder, outcome: PaymentOutcome) {
  const [line] = order.lines;
  if (!line || !['makeaPayment', 'scheduleaPayment'].includes(order.source)) return;
  const isPlanned = isLater(line.date);
  if (outcome.ended === 'refused' && !isPlanned) sendEvent('payment_fail', {});
  if (outcome.ended !== 'paid') return;
  const { payments: texts } = getLanguageContent(getState());
  const record = confirmationOf(order.lines, order.email?.trim() || null, texts, outcome.payments);
  dispatch(payment.actions.saveConfirmationData(record));
  dispatch(payment.actions.clearMakeAPaymentSnapshot());
  const event = purchaseEvent(line.plan, record.amount, isPlanned);
  if (event) sendEvent(...event);
  else console.log('invalid amount passed to GA');
}
