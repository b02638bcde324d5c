import type { CapturedPayment } from '@/services/member/paymentCapture';
import type { PaidMonths, PaymentMethodRecord, PlanDetail } from '@/services/member/payments';

export type PaymentSource = 'makeaPayment' | 'scheduleaPayment';

/** Where a card or an account is added from. The last two pay later with it, so it must be kept. */
export type MethodSource = PaymentSource | 'setupAutopay' | 'paymentSettings';

/** What stands in the payment form, while the member is on another page. */
export interface PaymentSnapshot {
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

export interface AutopaySnapshot {
  contractId: string;
  email: string;
  paymentMethodId: string | null;
  hasConsented: boolean;
}

/** What the confirmation page shows of a payment. */
export interface PaymentConfirmationRecord extends PaidMonths {
  selectedPlanDetails: PlanDetail | null;
  paymentMethodDisplayName: string;
  email: string | null;
  amount: number;
  currentDate: string;
  displayPlanName?: string;
  confirmationNumber?: string;
  invoiceId?: string;
  /** For how long it pays ahead, as the member chose it. */
  period?: string;
  /** What the member had asked for, where the plan took an earlier payment of the same bill instead. */
  notTaken?: number;
  /** Of a past payment, as the back end names it. */
  status?: string;
  /** What the plan said when it took the money: receipts are for these. */
  payments?: readonly CapturedPayment[];
}

/** What stands in the older form for payments of one's own choice. */
export interface CustomPaymentsSnapshot {
  contractId: string;
  source: string;
  lines: readonly PaymentLine[];
  email: string;
}

/** One line of the older form for payments of one's own choice. */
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
