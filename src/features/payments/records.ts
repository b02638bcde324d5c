import type { FormPage } from '@/components/form/formMemory';
import type { CapturedPayment } from '@/services/member/paymentCapture';
import type { PaidMonths, PaymentMethodRecord, PlanDetail } from '@/services/member/payments';

export type PaymentSource = 'makeaPayment' | 'scheduleaPayment';

/** The page from which a payment method is added. With the last two, the method is used later, so it must be saved. */
export type MethodSource = PaymentSource | 'setupAutopay' | 'paymentSettings';

/** The values of the payment form, kept while the member is on another page. */
export interface PaymentSnapshot extends Partial<FormPage> {
  selectedPlanDetails: PlanDetail | null;
  paymentAmountSelection: 'fullAmount' | 'anotherAmount';
  amount: string;
  currentDate: string;
  maxDate: string;
  email: string;
  selectedPaymentMethod: PaymentMethodRecord | null;
  paymentScheduleId?: string;
  source: PaymentSource;
}

export interface AutopaySnapshot extends Partial<FormPage> {
  contractId: string;
  email: string;
  paymentMethodId: string | null;
  hasConsented: boolean;
}

/** The data that the confirmation page shows for a payment. */
export interface PaymentConfirmationRecord extends PaidMonths {
  selectedPlanDetails: PlanDetail | null;
  paymentMethodDisplayName: string;
  email: string | null;
  amount: number;
  /** Empty for payments on several days. */
  currentDate: string;
  displayPlanName?: string;
  confirmationNumber?: string;
  invoiceId?: string;
  /** The period paid in advance, in the member's words. */
  period?: string;
  /** The requested amount, if the plan used an earlier payment of the same bill instead. */
  notTaken?: number;
  /** The back end's status for a past payment. */
  status?: string;
  /** The payments according to the plan. Receipts are sent for these. */
  payments?: readonly CapturedPayment[];
}

/** The values of the older form for custom payments. */
export interface CustomPaymentsSnapshot extends Partial<FormPage> {
  contractId: string;
  source: string;
  lines: readonly PaymentLine[];
  email: string;
}

/** One payment in the older form for custom payments. */
export interface PaymentLine {
  id: number;
  paymentAmount: string;
  paymentMethod: string;
  paymentMethodLabel: string;
  /** "MM/DD/YYYY" */
  dueDate: string;
  paymentAmountError?: boolean;
  paymentMethodError?: boolean;
  dueDateError?: boolean;
}
