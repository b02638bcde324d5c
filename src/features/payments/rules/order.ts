import { format } from 'date-fns/format';
import type { CaptureItem, PayInAdvanceRequest, QuickPayRequest } from '@/services/member/paymentCapture';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import { payment } from '../state';

/** The form that the payment comes from. The last four are the older ones. */
export type OrderSource = 'makeaPayment' | 'scheduleaPayment' | 'today' | 'schedule' | 'quickPay' | 'advance';

const OLDER: readonly (string | undefined)[] = ['today', 'schedule', 'quickPay', 'advance'];
export const isOlder = (source?: string) => OLDER.includes(source);

export interface OrderLine {
  plan: PlanDetail;
  amount: number;
  /** "MM/DD/YYYY" */
  date: string;
  method: PaymentMethodRecord;
  /** The months that are paid ahead, as the member reads them. */
  period?: string;
}

export interface PaymentOrder {
  source: OrderSource;
  lines: readonly OrderLine[];
  email?: string | null;
  /** Set where a payment that is planned already is changed. */
  paymentScheduleId?: string;
}

export const today = () => format(new Date(), 'MM/dd/yyyy');

/** Texts of this form don't sort by themselves. */
const sortable = (date: string) => date.replace(/(\d+)\/(\d+)\/(\d+)/, '$3$1$2');
export const isLater = (date: string) => sortable(date) > sortable(today());

/** A form may have been open since yesterday. */
export const fromToday = (date: string) => (isLater(date) ? date : today());

/** So may a review. What is not for a later day is paid when it is pressed, and carries that day. */
export const asOfToday = <Order extends { lines: readonly { date: string }[] }>(order: Order): Order => ({
  ...order,
  lines: order.lines.map(line => ({ ...line, date: fromToday(line.date) })),
});

/** A method that is used once goes by its token, and is not saved. */
export const isOneTime = ({ paymentMethodId }: Pick<PaymentMethodRecord, 'paymentMethodId'>) =>
  paymentMethodId.includes('tok');

const ADVANCE: Readonly<Record<OrderSource, (order: PaymentOrder) => boolean>> = {
  makeaPayment: ({ lines }) => lines.some(({ date }) => isLater(date)),
  scheduleaPayment: () => true,
  today: () => false,
  schedule: () => false,
  quickPay: () => false,
  advance: () => true,
};

/** The request of a payment. Each item carries the key, also of a payment for a later day: planned twice is paid twice. */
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
    // The back end knows the two forms by these spellings.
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
