import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post, put } = operationsOf('member');

/** A premium that is paid automatically, month after month. */
export interface Autopay {
  /** "Y" while it is on. */
  enabled?: string;
  apoIndicator?: string;
  paymentScheduleId?: string;
  receiptEmailAddress?: string;
  paymentMethodId?: string;
  nextScheduledDate?: string;
  /** "Y" while it is paused. */
  isAPOSuspended?: string;
  productPlan?: string;
}

/** What the member owes for one plan. */
export interface PlanDetail {
  contractId: string;
  planAmountDue?: number;
  invoiceAmtDue?: number;
  invoiceId?: string;
  invoiceDueDt?: string;
  receiptEmailAddress?: string;
  /** Identify this plan's account with the card processor. */
  publishableKey?: string;
  accountConfigId?: string;
  products?: { productType?: string; planNm?: string; displayPlanName?: string }[];
  policyEffDt?: string;
  /** Where the plan's bills are kept: for "dalvora", among the member's documents. */
  platformType?: string;
  /** "ssa" or "rrb" if the premium is deducted from a pension. */
  paymentType?: string;
  /** Set if an employer pays. */
  billAssocCode?: string;
  paymentAllowedRulesList?: string[];
  scheduledAPO?: Autopay;
}

export interface AccountBalance {
  planDetails?: PlanDetail[];
  totalBalanceAmtDue?: number;
  cipId?: string;
}

export interface AccountBalanceRequest {
  accountConfigId?: string;
  contractId?: string;
}

/** A card or bank account that the plan may charge. Only the card processor knows its number. */
export interface PaymentMethodRecord {
  /** Contains "tok" if the method is used once and not saved. */
  paymentMethodId: string;
  paymentMethodDisplayName?: string;
  brand?: string;
  fundingType?: string;
  bankName?: string;
  lastFour?: string;
  expirationDt?: string;
  cardExpirationDate?: string;
  /** True for the preferred one. */
  priority?: boolean;
  paymentMethod?: string;
}

/** The first and last day of the months that a payment covers, if it covers more than the current bill. */
export interface PaidMonths {
  billFromDt?: string;
  billThruDt?: string;
}

export interface PaymentMethods {
  /** The first entry contains the methods of each contract. */
  PaymentMethodResponses?: Readonly<Record<string, PaymentMethodRecord[]>>[];
}

export interface SavePaymentMethodRequest {
  paymentToken: string;
  contractId?: string;
  priority?: boolean;
  publishableKey?: string;
  accountConfigId?: string;
  addBank: boolean;
}

/** The saved method, or the reason why it wasn't saved. */
export interface SavedPaymentMethod extends Partial<PaymentMethodRecord> {
  fixedRuleCode?: number | string;
  message?: string;
  statusCode?: string | number;
  data?: { message?: string };
}

export interface PaymentMethodChange {
  accountConfigId?: string;
  contractId?: string;
  paymentMethodId: string;
  publishableKey?: string;
  priority?: boolean;
}

export interface AutopayRequest {
  contractId?: string;
  accountConfigId?: string;
  paymentMethodId?: string;
  publishableKey?: string;
  email?: string;
}

/** Says in one word what was done, such as "updated". */
export type Confirmation = Envelope<{ systemStatus?: { statusDescription?: string } }>;

export interface AutopayPlan extends Partial<PlanDetail> {
  contractId: string;
  /** The plan accepts no other payments while autopay is on. */
  suppressOneTimePayment?: boolean;
}

interface BillingAddress {
  cardDetails?: unknown;
  billingAddressLine1?: string;
  billingAddressLine2?: string;
  city?: string;
  zipCode?: string;
  state?: string;
  expiration?: string;
}

/** The amounts owed, and the methods for paying them. */
export const paymentOperations = {
  getAccountBalances: post<AccountBalanceRequest, Envelope<AccountBalance>>(
    '/member/payments/balances?{tx}',
    'request',
    // A balance of null is a valid answer. A missing one is requested again.
    { keepsNulls: true },
  ),
  getPaymentMethods: post<AccountBalanceRequest, Envelope<PaymentMethods>>(
    '/member/payments/methods/list?{tx}',
    'request',
  ),
  savePaymentMethod: post<SavePaymentMethodRequest, Envelope<SavedPaymentMethod>>(
    '/member/payments/methods?{tx}',
    'request',
  ),
  updatePaymentMethod: put<PaymentMethodChange, Confirmation>('/member/payments/methods?{tx}', 'request'),
  deletePayments: post<PaymentMethodChange, Confirmation>('/member/payments/methods/remove?{tx}', 'request'),
  getApo: post<AccountBalanceRequest, Envelope<{ planDetails?: AutopayPlan[] }>>(
    '/member/payments/autopay/list?{tx}',
    'request',
  ),
  saveApo: post<AutopayRequest, Confirmation>('/member/payments/autopay?{tx}', 'request'),
  getPaymentMethodUpdate: put<BillingAddress, unknown>(
    '/member/payments?{tx}',
    eachGiven(
      null,
      'cardDetails',
      'billingAddressLine1',
      'billingAddressLine2',
      'city',
      'zipCode',
      'state',
      'expiration',
    ),
  ),
  getPayment: get<void, Envelope<WaysToPay>>('/member/payments?{tx}'),
  getPaymentBarcode: get<void, Envelope<PaymentBarcode>>('/member/payments/barcode?{tx}'),
} satisfies Record<string, Operation>;

/** How a premium can be paid outside the app. */
export interface WaysToPay {
  ways?: { key: string; title: string; text: string; phone?: string; link?: string }[];
  /** What the plan's editors say about paying in a store. */
  details?: PaymentDetailRow[];
}

/** A row with an icon or a link, with its texts in both languages. */
export interface PaymentDetailRow {
  icon?: string;
  descrption_en?: string;
  descrption_es?: string;
  boldText?: string;
  popover?: boolean;
  popoverText?: string;
  link?: { url?: string; name_en?: string; name_es?: string };
  separator?: boolean;
}

/** The barcode that is scanned when the premium is paid in a shop. */
interface PaymentBarcode {
  /** A JPEG image as Base64 text. */
  GetBarCodeTransactionResponse?: { barcodeByteStream?: string };
  barcodeContent?: {
    paymentDetail?: {
      link?: { routerName: string; name_en?: string; name_es?: string };
      retailers?: { text?: string };
    };
  };
}
