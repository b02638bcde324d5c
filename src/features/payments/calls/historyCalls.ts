import { paymentFailure } from '@/member/payments/paymentFailure';
import {
  type InvoiceRecord,
  type PaymentTransaction,
  paymentHistoryOperations,
  type ScheduledPayment,
} from '@/services/member/paymentHistory';
import { paymentScheduleOperations } from '@/services/older/payments';
import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';
import { isAnswered, requestOf } from './outcomes';

type Lists<Item> = ServiceResponse<{ data?: Record<string, Item[] | null> | null }>;

/**
 * Reads a list from the answer's data, and keeps entries with a date or an amount. An answer without the list, or whose
 * entries are all unusable, counts as a failure.
 */
const listOf = <Item>(name: string, day: keyof Item, amount: keyof Item) => {
  const tells = (item: Item) => item[day] !== undefined || item[amount] !== undefined;
  return {
    passes: (response: ServiceResponse) => {
      const list = (response as Lists<Item>).data?.data?.[name];
      return isAnswered(response) && Array.isArray(list) && (!list.length || list.some(tells));
    },
    gives: ({ data }: Lists<Item>): Item[] => data?.data?.[name]?.filter(tells) ?? [],
    fails: paymentFailure,
  };
};

export const paymentHistoryCalls = {
  paymentHistory: {
    request: 'actionPaymentHistoryRequest',
    success: 'actionPaymentHistorySuccess',
    failure: 'actionPaymentHistoryFailure',
    keys: ['paymentHistoryFetching', 'paymentHistorySuccess', 'paymentHistoryFailure', 'paymentHistoryAsked'],
    service: paymentHistoryOperations.paymentHistory,
    ...listOf<PaymentTransaction>('paymentTransactionHistory', 'paymentDate', 'amountPaid'),
  },
} as const satisfies Record<string, Call>;

export const invoiceHistoryCalls = {
  invoiceHistory: {
    request: 'actionInvoiceHistoryRequest',
    success: 'actionInvoiceHistorySuccess',
    failure: 'actionInvoiceHistoryFailure',
    keys: [
      'invoiceHistoryFetching',
      'invoiceHistorySuccess',
      'invoiceHistoryFailure',
      'invoiceHistoryRequest',
    ],
    service: paymentHistoryOperations.invoiceHistory,
    ...listOf<InvoiceRecord>('invoiceDetails', 'invoiceCreatedDt', 'amount'),
  },
} as const satisfies Record<string, Call>;

export const scheduleCalls = {
  schedulePaymentHistory: {
    request: 'schedulePaymentHistoryRequest',
    success: 'actionSchedulePaymentHistorySuccess',
    failure: 'actionSchedulePaymentHistoryFailure',
    keys: [
      'schedulePaymentHistoryFetching',
      'schedulePaymentHistorySuccess',
      'schedulePaymentHistoryFailure',
    ],
    service: paymentHistoryOperations.paymentScheduleList,
    ...listOf<ScheduledPayment>('scheduledPayments', 'nextScheduledDate', 'amountToPay'),
  },
  deletePaymentSchedule: {
    request: 'deletePaymentScheduleRequest',
    success: 'deletePaymentScheduleSuccess',
    failure: 'deletePaymentScheduleFailure',
    keys: ['deletePaymentScheduleFetching', 'deleteScheduleData', 'deletedPaymentScheduleError'],
    service: paymentHistoryOperations.deletePaymentSchedule,
    fails: paymentFailure,
    writes: 'sets',
    after: () => [requestOf('schedulePaymentHistoryRequest')()],
  },
  updateScheduledPayment: {
    request: 'updateScheduledPaymentRequest',
    success: 'updateScheduledPaymentSuccess',
    failure: 'updateScheduledPaymentFailure',
    keys: [
      'scheduledPaymentUpdateFetching',
      'scheduledPaymentUpdateSuccess',
      'scheduledPaymentUpdateFailure',
      'scheduledPaymentUpdateRequest',
    ],
    service: paymentScheduleOperations.updateScheduledPayment,
    gives: 'response',
    fails: paymentFailure,
    writes: 'sets',
  },
} as const satisfies Record<string, Call>;
