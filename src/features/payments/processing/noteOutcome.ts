import { getLanguageContent } from '@/member/texts';
import { sendAdobeEvent, sendEvent } from '@/services/analytics';
import { confirmationOf, purchaseEvent } from '../rules/confirmation';
import { isLater, type PaymentOrder } from '../rules/order';
import { payment } from '../state';
import type { PaymentOutcome, PaymentStore } from './outcome';
import { forgetForms } from './settle';

/** Payments from today's form are counted. Nothing of the card or account leaves with that. */
function count(order: PaymentOrder, outcome: PaymentOutcome, amount = 0) {
  const { source, paymentScheduleId, lines } = order;
  const [line] = lines;
  // One that is only changed was counted when it was planned.
  if (!line || paymentScheduleId || !['makeaPayment', 'scheduleaPayment'].includes(source)) return;
  const isPlanned = isLater(line.date);
  if (outcome.ended === 'refused' && !isPlanned) sendEvent('payment_fail', {});
  sendAdobeEvent({ name: 'payment', outcome: outcome.ended, isPlanned, amount });
  if (outcome.ended !== 'paid') return;
  const event = purchaseEvent(line.plan, amount, isPlanned);
  if (event) sendEvent(...event);
  else console.error('invalid amount passed to GA');
}

/** What follows a payment: its confirmation page has something to show, and the form is done with. */
export function noteOutcome(store: PaymentStore, order: PaymentOrder, outcome: PaymentOutcome) {
  const { dispatch, getState } = store;
  if (outcome.ended !== 'paid') return count(order, outcome);
  const { payments: texts } = getLanguageContent(getState());
  const record = confirmationOf(order.lines, order.email?.trim() || null, texts, outcome.payments);
  dispatch(payment.actions.saveConfirmationData(record));
  forgetForms(
    store,
    order.lines.map(({ plan }) => plan),
  );
  count(order, outcome, record.amount);
}
