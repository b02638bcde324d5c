import { captureOperations, type DuplicateCheckItem } from '../../../src/services/member/paymentCapture';
import { answer } from '../../answering';
import { type Asking, bookFor, mustMayPay } from '../../payments/books';
import { capture, newKey } from '../../payments/capture';

/** Compares a payment with those that were made for its bill, and those that are planned for its contract. */
function compare(asking: Asking, item: DuplicateCheckItem) {
  const { payments, schedules } = bookFor(asking, item.contractId);
  const planned = schedules.filter(({ apoIndicator }) => apoIndicator === 'N');
  return {
    duplicate: payments.some(({ invoiceId }) => invoiceId === item.invoiceId),
    autopayDuplicate: schedules.some(({ apoIndicator }) => apoIndicator === 'Y'),
    sameDate: planned.some(({ nextScheduledDate }) => nextScheduledDate === item.paymentDate),
    sameMethod: planned.some(({ lastFour }) => lastFour === item.lastFour),
    sameAmount: planned.some(({ amountToPay }) => amountToPay === item.billAmount),
  };
}

answer(captureOperations, {
  getIdempotentKey: () => ({ data: { idempotencyKey: newKey() } }),
  checkDuplicatePayment: async call => {
    const items: DuplicateCheckItem[] = await call.context.req.json();
    const alike = items.map(item => compare(call, item));
    return { data: alike.find(({ duplicate }) => duplicate) ?? alike[0] ?? {} };
  },
  getQuickPayConfirmation: call => {
    mustMayPay(call);
    return capture(call, call.request.quickPayData);
  },
  getPayInAdvanceConfirmation: call => {
    mustMayPay(call);
    return capture(call, call.request.payAdvData);
  },
  sendEmail: () => ({}),
  sendSms: () => ({ data: {} }),
  postOneTimePaymentConsent: () => ({}),
  postPaymentsPZNContent: () => ({ data: [] }),
});
