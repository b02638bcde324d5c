import { lightFormat } from 'date-fns/lightFormat';
import { readDate } from '@/format/readDate';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';

/** The form that the payment comes from. The last four are older forms. */
export type OrderSource = 'makeaPayment' | 'scheduleaPayment' | 'today' | 'schedule' | 'quickPay' | 'advance';

const OLDER: readonly (string | undefined)[] = ['today', 'schedule', 'quickPay', 'advance'];
export const isOlder = (source?: string) => OLDER.includes(source);

export interface OrderLine {
  plan: PlanDetail;
  amount: number;
  /** "MM/DD/YYYY" */
  date: string;
  method: PaymentMethodRecord;
  /** The months paid in advance: their number, also as text for the member. */
  months?: number;
  period?: string;
}

export interface PaymentOrder {
  source: OrderSource;
  lines: readonly OrderLine[];
  email?: string | null;
  /** Set if a scheduled payment is being changed. */
  paymentScheduleId?: string;
}

export const today = () => lightFormat(new Date(), 'MM/dd/yyyy');

/** Whether a date is in the future. */
export const isLater = (date: string) => (readDate(date) ?? 0) > new Date();

export const isForToday = ({ lines }: Pick<PaymentOrder, 'lines'>) =>
  !lines.some(({ date }) => isLater(date));

/** Replaces past dates by today, because the form may have been open since yesterday. */
export const fromToday = (date: string) => (isLater(date) ? date : today());

/**
 * Does the same for a whole order, because its review may also have been open since yesterday. Everything that isn't
 * for a later day gets today's date.
 */
export const asOfToday = <Order extends { lines: readonly { date: string }[] }>(order: Order): Order => ({
  ...order,
  lines: order.lines.map(line => ({ ...line, date: fromToday(line.date) })),
});

/** Methods for single use are identified by their token and aren't saved. */
export const isOneTime = ({ paymentMethodId }: Pick<PaymentMethodRecord, 'paymentMethodId'>) =>
  paymentMethodId.includes('tok');
