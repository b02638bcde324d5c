import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { post } = operationsOf('member');

/** What the member owes for one plan. */
export interface PlanDetail {
  contractId: string;
  planAmountDue?: number;
  invoiceAmtDue?: number;
  invoiceId?: string;
  invoiceDueDt?: string;
  receiptEmailAddress?: string;
  publishableKey?: string;
  accountConfigId?: string;
  products?: { productType: string; planNm: string }[];
  policyEffDt?: string;
  scheduledAPO?: {
    /** "Y" while the premium is paid automatically. */
    enabled: string;
    paymentScheduleId?: string;
    receiptEmailAddress?: string;
    paymentMethodId?: string;
  };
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

export const paymentOperations = {
  getAccountBalances: post<AccountBalanceRequest, Envelope<AccountBalance>>(
    '/member/payments/balances?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
