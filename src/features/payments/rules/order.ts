import { lightFormat } from 'date-fns/lightFormat';
import { readDate } from '@/format/readDate';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';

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

export const today = () => lightFormat(new Date(), 'MM/dd/yyyy');

/** Whether a day is still to come. */
export const isLater = (date: string) => (readDate(date) ?? 0) > new Date();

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
