import '@/member/dashboard';
import type { PaymentFailureRecord } from '@/member/payments/paymentFailure';
import type { PaymentNote } from '@/services/member/paymentCapture';
import type {
  InvoiceRecord,
  InvoiceRequest,
  PaymentTransaction,
  ScheduledPayment,
} from '@/services/member/paymentHistory';
import type { AccountBalance, AccountBalanceRequest, PaymentMethodRecord } from '@/services/member/payments';
import type { Envelope } from '@/services/response';
import { keepForm } from '@/session/keptForms';
import type { Call } from '@/slices/call';
import { type FlowTools, flow } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { autopayCalls } from './calls/autopayCalls';
import { captureCalls } from './calls/captureCalls';
import { type CxContent, cxPaymentContent } from './calls/cxContent';
import { captureToday, loadContent, sorted } from './calls/flows';
import { invoiceHistoryCalls, paymentHistoryCalls, scheduleCalls } from './calls/historyCalls';
import { knownSetters, knownState } from './calls/knownByName';
import { methodCalls, methodChangeCalls } from './calls/methodCalls';
import type {
  AutopaySnapshot,
  CustomPaymentsSnapshot,
  PaymentConfirmationRecord,
  PaymentLine,
  PaymentSnapshot,
} from './records';
import type { SortOptions } from './rules/sortApplications';

const NOT_SORTED = { sortBy: { type: null, order: 0 } as Pick<SortOptions, 'type' | 'order'> };

/** The home loads the same balance, and its answer is stored here too. */
const accountBalance = {
  request: 'accountBalanceRequest',
  success: 'accountBalanceSuccess',
  failure: 'accountBalanceFailure',
  keys: ['accountBalfetching', 'accountBalance', 'accountBalerror', 'accountBalanceRequestData'],
  types: {} as {
    payload: AccountBalanceRequest;
    result: AccountBalance | null;
    failure: PaymentFailureRecord;
  },
} as const satisfies Call;

const NO_CAPTURE = {
  quickPayConfirmationData: null,
  quickPayConfirmationError: null,
  payInAdvanceConfirmationData: null,
  payInAdvanceConfirmationError: null,
};

/** What members have typed to get a receipt. */
const NO_CONTACTS = {
  confirmationEmail: null as string | null,
  confirmationPhone: null as string | null,
  paymentsConfirmationEmail: null as string | null,
  paymentsConfirmationPhone: null as string | null,
  payInAdvanceConfirmationEmail: null as string | null,
  payInAdvanceConfirmationPhone: null as string | null,
};

const NO_RESULTS = {
  tempValue: null,
  savePaymentMethodError: null,
  savedPaymentMethodData: null,
  paymentMethodsError: null,
  deletedPaymentsError: null,
  deletePaymentData: null,
  updatePaymentsError: null,
  deletedPaymentApoError: null,
  saveApoError: null,
  updateApoError: null,
  autoPayEmail: null,
  schedulePayEmail: null,
};

const NO_AUTOPAY_RESULTS = { saveApoData: null, updateApoData: null, deleteApoData: null };

/**
 * Premiums: the amounts due, the payment methods, and the results of payments. Never contains the number of a card or
 * account.
 */
export const payment = makeSlice(
  'payment',
  {
    state: {
      /** Identifies the payment that is being sent. Until it has finished, no other can start. */
      running: null as object | null,
      /** The key for paying the bill on the current page. */
      heldKey: null as { bill: string; key: string } | null,
      ...knownState,
      tempValue: null as string | null,
      autoPayEmail: null as string | null,
      autoMethod: null as PaymentMethodRecord | null,
      advMethod: null as string | null,
      /** Cards and accounts for single use, identified by their tokens. */
      tempToken: null as readonly PaymentMethodRecord[] | null,
      healthPayments: null as readonly PaymentLine[] | null,
      dentalPayments: null as readonly PaymentLine[] | null,
      payHealthStatus: false,
      payDentalStatus: false,
      schedulePayEmail: null as string | null,
      ...NO_CONTACTS,
      makeAPaymentSnapshot: null as PaymentSnapshot | null,
      setupAutoPaySnapshot: null as AutopaySnapshot | null,
      customPaymentsSnapshot: null as CustomPaymentsSnapshot | null,
      confirmationData: null as PaymentConfirmationRecord | null,
      contentFetching: false,
      contentData: null as CxContent | null,
      pznContentFetching: false,
      pznContentSuccess: null as unknown,
      pznContentFailure: null as string | null,
      paymentCenterPznContentSuccess: null as Envelope<PaymentNote[]> | null,
    },
    calls: {
      accountBalance,
      ...methodCalls,
      ...methodChangeCalls,
      ...autopayCalls,
      ...captureCalls,
      schedulePaymentHistory: scheduleCalls.schedulePaymentHistory,
    },
    // Rows and flows send these by name.
    shared: [
      'savePaymentMethodTempValue',
      'changeAutoPayEmail',
      'autoPayMethod',
      'getCxPaymentsContentSuccess',
      'actionPznContentSuccess',
      'actionPaymentCenterPznContentSuccess',
      'actionPznContentFailure',
    ],
  },
  {
    ...knownSetters,
    changeRunning: 'running',
    changeHeldKey: 'heldKey',
    savePaymentMethodTempValue: 'tempValue',
    changeAutoPayEmail: 'autoPayEmail',
    autoPayMethod: 'autoMethod',
    changeAdvanceMethod: 'advMethod',
    tempStripeToken: 'tempToken',
    changeHealthPayments: 'healthPayments',
    changeDentalPayments: 'dentalPayments',
    changePayHealth: 'payHealthStatus',
    changePayDental: 'payDentalStatus',
    changeSchedulePayEmail: 'schedulePayEmail',
    changeConfirmationEmail: 'confirmationEmail',
    changeConfirmationPhone: 'confirmationPhone',
    changePaymentsConfirmationEmail: 'paymentsConfirmationEmail',
    changePaymentsConfirmationPhone: 'paymentsConfirmationPhone',
    changePayInAdvanceConfirmationEmail: 'payInAdvanceConfirmationEmail',
    changePayInAdvanceConfirmationPhone: 'payInAdvanceConfirmationPhone',
    saveMakeAPaymentSnapshot: 'makeAPaymentSnapshot',
    clearMakeAPaymentSnapshot: () => ({ makeAPaymentSnapshot: null }),
    saveSetupAutoPaySnapshot: 'setupAutoPaySnapshot',
    clearSetupAutoPaySnapshot: () => ({ setupAutoPaySnapshot: null }),
    saveCustomPaymentsSnapshot: 'customPaymentsSnapshot',
    clearCustomPaymentsSnapshot: () => ({ customPaymentsSnapshot: null }),
    // By the next receipt, whoever got the last one may no longer help.
    saveConfirmationData: (confirmationData: PaymentConfirmationRecord | null) => ({
      confirmationData,
      ...NO_CONTACTS,
    }),
    clearIdempotentKey: () => ({ idempotentData: null }),
    clearCapturePayments: () => NO_CAPTURE,
    clearAutoPayData: () => NO_AUTOPAY_RESULTS,
    clearAll: () => NO_RESULTS,
    // Clears the previous document, which must not be shown for another bill.
    invoicePdfRequest: (_bill: InvoiceRequest) => ({ invoicePdfData: null }),
    getCxPaymentContentRequest: () => ({ contentFetching: true }),
    getCxPaymentsContentSuccess: (contentData: CxContent) => ({ contentFetching: false, contentData }),
    actionPznContentRequest: (_request: { contentPath?: string }) => ({
      pznContentFetching: true,
      pznContentFailure: null,
    }),
    actionPznContentSuccess: (content: unknown) => ({
      pznContentFetching: false,
      pznContentSuccess: content,
    }),
    actionPaymentCenterPznContentSuccess: (content: Envelope<PaymentNote[]> | null) => ({
      pznContentFetching: false,
      paymentCenterPznContentSuccess: content,
    }),
    actionPznContentFailure: (message: string) => ({ pznContentFetching: false, pznContentFailure: message }),
  },
);

export const PaymentHistory = makeSlice(
  'PaymentHistory',
  { state: NOT_SORTED, calls: paymentHistoryCalls },
  {
    changeSortBy: 'sortBy',
    PaymentHistorySortedRequest: (_options: SortOptions) => ({}),
    PaymentHistorySortedSuccess: (list: PaymentTransaction[]) => ({ paymentHistorySuccess: list }),
  },
);

export const InvoiceHistory = makeSlice(
  'InvoiceHistory',
  { state: NOT_SORTED, calls: invoiceHistoryCalls },
  {
    changeSortBy: 'sortBy',
    InvoiceHistorySortedRequest: (_options: SortOptions) => ({}),
    InvoiceHistorySortedSuccess: (list: InvoiceRecord[]) => ({ invoiceHistorySuccess: list }),
  },
);

export const SchedulePaymentHistory = makeSlice(
  'SchedulePaymentHistory',
  {
    state: NOT_SORTED,
    calls: { ...scheduleCalls, ...methodChangeCalls },
    saves: ['schedulePaymentHistorySuccess'],
  },
  {
    changeSortBy: 'sortBy',
    schedulePaymentHistorySortedRequest: (_options: SortOptions) => ({}),
    schedulePaymentHistorySortedSuccess: (list: ScheduledPayment[]) => ({
      schedulePaymentHistorySuccess: list,
    }),
  },
);

flow(payment.actions.quickPayConfirmationRequest, captureToday);
flow(payment.actions.getCxPaymentContentRequest, cxPaymentContent);
flow(payment.actions.actionPznContentRequest, loadContent);

const keeps =
  (name: string) =>
  (form: object | null | undefined, { getState }: FlowTools) =>
    keepForm(name, form, getState());
flow(payment.actions.saveMakeAPaymentSnapshot, keeps('makeAPaymentSnapshot'));
flow(payment.actions.clearMakeAPaymentSnapshot, keeps('makeAPaymentSnapshot'));
flow(payment.actions.saveSetupAutoPaySnapshot, keeps('setupAutoPaySnapshot'));
flow(payment.actions.clearSetupAutoPaySnapshot, keeps('setupAutoPaySnapshot'));
flow(payment.actions.saveCustomPaymentsSnapshot, keeps('customPaymentsSnapshot'));
flow(payment.actions.clearCustomPaymentsSnapshot, keeps('customPaymentsSnapshot'));
flow(
  PaymentHistory.actions.PaymentHistorySortedRequest,
  sorted(PaymentHistory.actions.PaymentHistorySortedSuccess),
);
flow(
  InvoiceHistory.actions.InvoiceHistorySortedRequest,
  sorted(InvoiceHistory.actions.InvoiceHistorySortedSuccess),
);
flow(
  SchedulePaymentHistory.actions.schedulePaymentHistorySortedRequest,
  sorted(SchedulePaymentHistory.actions.schedulePaymentHistorySortedSuccess),
);
