import { getLanguageContent } from '@/member/texts';
import { sendAdobeEvent, sendEvent } from '@/services/analytics';
import { confirmationOf, purchaseEvent } from '../rules/confirmation';
import { isLater, type PaymentOrder } from '../rules/order';
import { payment } from '../state';
import type { PaymentOutcome, PaymentStore } from './outcome';
import { forgetForms } from './settle';

/** Sends an event for payments from the current form. It has no data about the card or account. */
function count(order: PaymentOrder, outcome: PaymentOutcome, amount = 0) {
  const { source, paymentScheduleId, lines } = order;
  const [line] = lines;
  // Changes to scheduled payments aren't counted again.
  if (!line || paymentScheduleId || !['makeaPayment', 'scheduleaPayment'].includes(source)) return;
  const isPlanned = isLater(line.date);
  if (outcome.ended === 'refused' && !isPlanned) sendEvent('payment_fail', {});
  sendAdobeEvent({ name: 'payment', outcome: outcome.ended, isPlanned, amount });
  if (outcome.ended !== 'paid') return;
  const event = purchaseEvent(line.plan, amount, isPlanned);
  if (event) sendEvent(...event);
  else console.error('invalid amount passed to GA');
}

/** After a payment, stores the data for the confirmation and clears the form. */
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
