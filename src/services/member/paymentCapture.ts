import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { PaidMonths, PaymentMethodRecord } from './payments';

const { get, post } = operationsOf('member');

/** One of the payments in a capture. */
export interface CaptureItem {
  amountToPay: number;
  cipId?: string;
  dryRun?: boolean;
  contractId: string;
  publishableKey?: string;
  invoiceId?: string | null;
  /** "MM/DD/YYYY" */
  nextScheduledDate: string;
  frequency: 'ONCE';
  accountConfigId?: string;
  cardDetails?: PaymentMethodRecord;
  receiptEmailAddress?: string | null;
  confirmationEmail?: string | null;
  /** For a method that is used once. A saved method is identified by its id. */
  paymentToken?: string;
  paymentMethodId?: string;
  /** The money moves only once, however often a capture with the same key is sent. */
  idempotencyKey?: string;
}

interface CaptureRequest {
  publishableKey?: string;
  /** How many times the app has already repeated the capture by itself. */
  count?: number;
  accoungConfigId?: string;
  accountConfigId?: string;
}

export interface QuickPayRequest extends CaptureRequest {
  quickPayData: CaptureItem[];
}

export interface PayInAdvanceRequest extends CaptureRequest {
  payAdvData: CaptureItem[];
}

export interface CapturedPayment extends PaidMonths {
  /** If it is missing, nothing was paid, and `message` says why. */
  confirmationNumber?: string;
  message?: string;
  schedule?: unknown;
  /** The card processor's status. After 500, the request may be repeated. */
  ppxStatusCode?: string | number;
  contractId?: string;
  lastFour?: string;
  paymentMethodType?: string;
  amountPaid?: number;
  paymentAmount?: string;
  planNm?: string;
  productType?: string;
  invoiceId?: string;
  id?: string;
  paymentScheduleId?: string;
  scheduledDate?: string;
}

export type CaptureAnswer = Envelope<{ capturePaymentResponseList?: CapturedPayment[] }>;

export interface DuplicateCheckItem {
  contractId?: string;
  invoiceId?: string;
  paymentDate: string;
  billAmount: number;
  expirationDate?: string;
  paymentMethod?: string;
  lastFour?: string;
}

/** What the new payment has in common with one that was already made or scheduled. */
export interface DuplicateCheck {
  duplicate?: boolean;
  autopayDuplicate?: boolean;
  sameDate?: boolean;
  sameMethod?: boolean;
  sameAmount?: boolean;
}

export interface EmailReceipt {
  contractId: string;
  confirmationNumber: string;
  toEmailAddress: string;
  id: string;
  templateID?: 'payment_confirmation' | 'scheduled_payment_confirmation';
}

export interface TextReceipt {
  contractId: string;
  confirmationNumber: string;
  last4AccountNumber: string;
  paymentType: string;
  planType: string;
  billAmount: string;
  planNm?: string;
  invoiceId?: string;
  receiverPhoneNumber: string;
}

/** What the plan's editors want to tell this member about paying. */
export interface PaymentNote {
  title?: string;
  /** May contain <b>bold</b> words. */
  description?: string;
}

/** Making a payment, from the check for duplicates to the receipt. */
export const captureOperations = {
  getIdempotentKey: get<void, Envelope<{ idempotencyKey?: string }>>('/member/payments/key?{tx}'),
  checkDuplicatePayment: post<DuplicateCheckItem[], Envelope<DuplicateCheck>>(
    '/member/payments/duplicates?{tx}',
    'request',
  ),
  getQuickPayConfirmation: post<QuickPayRequest, CaptureAnswer>('/member/payments/capture?{tx}', 'request'),
  getPayInAdvanceConfirmation: post<PayInAdvanceRequest, CaptureAnswer>(
    '/member/payments/captureLater?{tx}',
    'request',
  ),
  sendEmail: post<EmailReceipt[], unknown>('/member/payments/receipts/email?{tx}', 'request'),
  sendSms: post<TextReceipt[], Envelope<unknown>>('/member/payments/receipts/text?{tx}', 'request'),
  postOneTimePaymentConsent: post<object, unknown>(
    '/mps/preferences/onetimeconsents/saveOnetimeConsents',
    'request',
  ),
  postPaymentsPZNContent: post<{ contentPath?: string }, Envelope<PaymentNote[]>>(
    '/member/payments/content?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
