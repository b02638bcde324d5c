import { paymentFailure } from '@/member/paymentFailure';
import {
  type InvoiceRecord,
  type PaymentTransaction,
  paymentHistoryOperations,
  type ScheduledPayment,
} from '@/services/member/paymentHistory';
import { paymentScheduleOperations } from '@/services/older/payments';
import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';
import { requestOf } from './outcomes';

/** A list in the answer's data. Some back ends send null, or nothing at all, for an empty one. */
const listIn =
  <Item>(name: string) =>
  ({ data }: ServiceResponse<{ data?: Record<string, Item[] | null> | null }>): Item[] =>
    data?.data?.[name] ?? [];

export const paymentHistoryCalls = {
  paymentHistory: {
    request: 'actionPaymentHistoryRequest',
    success: 'actionPaymentHistorySuccess',
    failure: 'actionPaymentHistoryFailure',
    keys: ['paymentHistoryFetching', 'paymentHistorySuccess', 'paymentHistoryFailure', 'paymentHistoryAsked'],
    service: paymentHistoryOperations.paymentHistory,
    passes: '200',
    gives: listIn<PaymentTransaction>('paymentTransactionHistory'),
    fails: paymentFailure,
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
    passes: '200',
    gives: listIn<InvoiceRecord>('invoiceDetails'),
    fails: paymentFailure,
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
    passes: '200',
    gives: listIn<ScheduledPayment>('scheduledPayments'),
    fails: paymentFailure,
  },
  deletePaymentSchedule: {
    request: 'deletePaymentScheduleRequest',
    success: 'deletePaymentScheduleSuccess',
    failure: 'deletePaymentScheduleFailure',
    keys: ['deletePaymentScheduleFetching', 'deleteScheduleData', 'deletedPaymentScheduleError'],
    service: paymentHistoryOperations.deletePaymentSchedule,
    passes: '200',
    fails: paymentFailure,
    writes: true,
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
    passes: '200',
    gives: 'response',
    fails: paymentFailure,
    writes: true,
  },
} as const satisfies Record<string, Call>;
