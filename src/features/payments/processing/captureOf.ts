import type { CaptureItem, PayInAdvanceRequest, QuickPayRequest } from '@/services/member/paymentCapture';
import { isLater, isOneTime, type OrderSource, type PaymentOrder } from '../rules/order';
import { payment } from '../state';

const ADVANCE: Readonly<Record<OrderSource, (order: PaymentOrder) => boolean>> = {
  makeaPayment: ({ lines }) => lines.some(({ date }) => isLater(date)),
  scheduleaPayment: () => true,
  today: () => false,
  schedule: () => false,
  quickPay: () => false,
  advance: () => true,
};

/**
 * The request for a payment. Every item includes the key, even for later days, because scheduling a payment twice would
 * charge the member twice.
 */
export function captureOf(order: PaymentOrder, idempotencyKey: string, cipId?: string) {
  const { source, lines } = order;
  const email = order.email?.trim() || null;
  const isAdvance = ADVANCE[source](order);
  const items = lines.map(({ plan, amount, date, method }): CaptureItem => {
    const { contractId, publishableKey = '', invoiceId = null, accountConfigId = '' } = plan;
    return {
      amountToPay: amount,
      cipId,
      dryRun: false,
      contractId,
      publishableKey,
      invoiceId,
      nextScheduledDate: date,
      frequency: 'ONCE',
      accountConfigId,
      cardDetails: method,
      receiptEmailAddress: email,
      ...(isOneTime(method)
        ? { paymentToken: method.paymentMethodId }
        : { paymentMethodId: method.paymentMethodId }),
      idempotencyKey,
      ...((isAdvance || source === 'schedule') && { confirmationEmail: email }),
    };
  });
  const { publishableKey, accountConfigId = '' } = lines[0]?.plan ?? {};
  const about = {
    publishableKey,
    count: 0,
    // The back end requires different spellings for the two forms.
    ...(source === 'quickPay' ? { accountConfigId } : { accoungConfigId: accountConfigId }),
  };
  return isAdvance
    ? payment.actions.payInAdvanceConfirmationRequest({
        ...about,
        payAdvData: items,
      } satisfies PayInAdvanceRequest)
    : payment.actions.quickPayConfirmationRequest({
        ...about,
        quickPayData: items,
      } satisfies QuickPayRequest);
}
