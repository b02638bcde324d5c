/*
 * Lists a member's past payments, scheduled payments and bills, removes a schedule and fetches a
 * bill as a PDF. Ids lead from one call to the next: the paymentScheduleId of a listed schedule is
 * required to remove it, and the invoiceId of a listed bill can go into the request for its PDF.
 * Nearly all answer fields are optional, so a caller has to cope with a missing list as well as
 * with gaps in its records.
 */
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { AccountBalanceRequest, Confirmation, PaidMonths, PaymentMethodRecord } from './payments';

const { get, post } = operationsOf('member');

/**
 * Shared by payments and bills, so a change here affects both.
 */
interface Product {
  type?: string;
  coverageType?: string;
  planNm?: string;
}

/** A payment that was made. */
export interface PaymentTransaction extends Omit<PaymentMethodRecord, 'paymentMethodId'>, PaidMonths {
  invoiceId?: string;
  contractId?: string;
  cipId?: string;
  products?: Product[];
  productType?: string;
  status?: string;
  amountPaid?: number;
  paymentDate?: string;
  confirmationNumber?: string;
  /** The key of the capture that made the payment. */
  idempotencyKey?: string;
}

/** A scheduled payment, by the member or by autopay. */
export interface ScheduledPayment {
  paymentScheduleId: string;
  contractId?: string;
  /**
   * Refers to the method by its id. PaymentTransaction does the reverse: it omits the id and
   * carries the method's own details.
   */
  paymentMethodId?: string;
  amountToPay?: number;
  /** "MM/DD/YYYY" */
  nextScheduledDate?: string;
  /** "N" for a payment that wasn't scheduled by autopay. */
  apoIndicator?: string;
  lastFour?: string;
  receiptEmailAddress?: string;
  idempotencyKey?: string;
}

/**
 * Only the id is required. The amount, dates and products have to be checked before use.
 */
export interface InvoiceRecord {
  invoiceId: string;
  contractId?: string;
  productType?: string;
  products?: Product[];
  contractStatus?: string;
  invoiceCreatedDt?: string;
  billFromDt?: string;
  billThruDt?: string;
  amount?: number;
  platformType?: string;
}

export interface ScheduleRemoval {
  paymentScheduleId: string;
  contractId?: string;
  accountConfigId?: string;
  publishableKey?: string | null;
  /** "auto" if this also ends autopay. */
  source?: 'auto';
}

export interface InvoiceRequest {
  invoiceId?: string;
  contractId?: string;
}

/** Past and scheduled payments, and their bills. */
export const paymentHistoryOperations = {
  paymentHistory: post<AccountBalanceRequest, Envelope<{ paymentTransactionHistory?: PaymentTransaction[] }>>(
    '/member/payments/history?{tx}',
    'request',
  ),
  paymentScheduleList: get<void, Envelope<{ scheduledPayments?: ScheduledPayment[] }>>(
    '/member/payments/schedules?{tx}',
  ),
  deletePaymentSchedule: post<ScheduleRemoval, Confirmation>(
    '/member/payments/schedules/remove?{tx}',
    'request',
  ),
  invoiceHistory: post<AccountBalanceRequest | undefined, Envelope<{ invoiceDetails?: InvoiceRecord[] }>>(
    '/member/payments/invoices?{tx}',
    'request',
  ),
  invoicePdf: post<InvoiceRequest, Envelope<{ pdfBytes?: string }>>(
    '/member/payments/invoices/pdf?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
