import { paymentFailure } from '@/member/payments/paymentFailure';
import {
  type CaptureAnswer,
  captureOperations,
  type QuickPayRequest,
} from '@/services/member/paymentCapture';
import { paymentHistoryOperations } from '@/services/member/paymentHistory';
import { paymentOperations } from '@/services/member/payments';
import { type EventRecord, sessionOperations } from '@/services/member/session';
import { paymentScheduleOperations } from '@/services/older/payments';
import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';
import { isAnswered } from './outcomes';

type KeyAnswer = ServiceResponse<{ data?: { idempotencyKey?: string } } | null>;

const hasKey = (response: KeyAnswer) => isAnswered(response) && Boolean(response.data?.data?.idempotencyKey);

export const captureCalls = {
  getIdempotentKey: {
    request: 'getIdempotentRequest',
    success: 'getIdempotentSuccess',
    failure: 'getIdempotentFailure',
    keys: ['idempotentFetching', 'idempotentData', 'idempotentError'],
    service: captureOperations.getIdempotentKey,
    passes: hasKey,
    fails: (response: KeyAnswer, root: object) =>
      isAnswered(response) ? (response.data ?? null) : paymentFailure(response, root),
    retries: { times: 2, when: response => isAnswered(response) && !hasKey(response) },
    sideBySide: true,
  },
  checkDuplicatePay: {
    request: 'checkDuplicatePayRequest',
    success: 'checkDuplicatePaySuccess',
    failure: 'checkDuplicatePayFailure',
    keys: ['checkDuplicatePayFetching', 'checkDuplicatePayData', 'checkDuplicatePayError'],
    service: captureOperations.checkDuplicatePayment,
    passes: '200',
    fails: paymentFailure,
  },
  /** Repeated automatically while the bank is busy: see flows.ts. */
  quickPayConfirmation: {
    request: 'quickPayConfirmationRequest',
    success: 'quickPayConfirmationSuccess',
    failure: 'quickPayConfirmationFailure',
    keys: ['quickPayConfirmationFetching', 'quickPayConfirmationData', 'quickPayConfirmationError'],
    writes: 'sets',
    types: {} as {
      payload: QuickPayRequest;
      result: CaptureAnswer | null;
      failure: ReturnType<typeof paymentFailure>;
    },
  },
  payInAdvanceConfirmation: {
    request: 'payInAdvanceConfirmationRequest',
    success: 'payInAdvanceConfirmationSuccess',
    failure: 'payInAdvanceConfirmationFailure',
    keys: [
      'payInAdvanceConfirmationFetching',
      'payInAdvanceConfirmationData',
      'payInAdvanceConfirmationError',
    ],
    service: captureOperations.getPayInAdvanceConfirmation,
    fails: paymentFailure,
    writes: 'adds',
  },
  paymentSchedule: {
    request: 'paymentScheduleRequest',
    success: 'paymentScheduleSuccess',
    failure: 'paymentScheduleFailure',
    keys: ['paymentScheduleFetching', 'paymentScheduleData', 'paymentScheduleError'],
    service: paymentScheduleOperations.paymentSchedule,
    passes: 'body',
    fails: paymentFailure,
    writes: 'adds',
  },
  sendSms: {
    request: 'sendSmsRequest',
    success: 'sendSmsSuccess',
    failure: 'sendSmsFailure',
    keys: ['sendSmsFetching', 'sendSmsData', 'sendSmsError'],
    service: captureOperations.sendSms,
    gives: 'innerData',
    fails: paymentFailure,
    writes: 'adds',
  },
  sendEmail: {
    request: 'sendEmailRequest',
    success: 'sendEmailSuccess',
    failure: 'sendEmailFailure',
    keys: ['sendEmailFetching', 'sendEmailData', 'sendEmailError'],
    service: captureOperations.sendEmail,
    gives: ({ status }: ServiceResponse) => status,
    fails: paymentFailure,
    writes: 'adds',
  },
  oneTimeConsent: {
    request: 'actionOneTimeConsentRequest',
    success: 'actionOneTimeConsentSuccess',
    failure: 'actionOneTimeConsentFailure',
    keys: ['oneTimeConsentFetching', 'oneTimeConsentSuccess', 'oneTimeConsentFailure'],
    service: captureOperations.postOneTimePaymentConsent,
    fails: paymentFailure,
    writes: 'sets',
  },
  invoicePdf: {
    request: 'invoicePdfRequest',
    success: 'invoicePdfSuccess',
    failure: 'invoicePdfFailure',
    keys: ['invoicePdfFetching', 'invoicePdfData', 'invoicePdfError', 'invoicePdfAsked'],
    service: paymentHistoryOperations.invoicePdf,
    passes: '200',
    gives: 'innerData',
    fails: paymentFailure,
  },
  medcLogEvent: {
    request: 'medcLogEventRequest',
    success: 'medcLogEventSuccess',
    failure: 'medcLogEventFailure',
    keys: [null, null, null, 'medcLogEventRequestData'],
    service: sessionOperations.postLogEvent,
    sends: ({ logEventRequest }: { logEventRequest: EventRecord }) => logEventRequest,
    fails: paymentFailure,
    sideBySide: true,
  },
  payments: {
    request: 'paymentsRequest',
    success: 'paymentsSuccess',
    failure: 'paymentsFailure',
    keys: ['fetching', 'paymentslist', 'error'],
    service: paymentOperations.getPayment,
    passes: 'ok+innerData',
    gives: 'innerData',
    fails: paymentFailure,
  },
  paymentBarcode: {
    request: 'paymentBarcodeRequest',
    success: 'paymentBarcodeSuccess',
    failure: 'paymentBarcodeFailure',
    keys: ['fetching', 'paymentsbarcode', 'error'],
    service: paymentOperations.getPaymentBarcode,
    passes: 'ok+innerData',
    gives: 'innerData',
    fails: paymentFailure,
  },
} as const satisfies Record<string, Call>;
