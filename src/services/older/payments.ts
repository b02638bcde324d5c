import { eachSent } from '../fields';
import { type Operation, operationsOf, present, sent } from '../operation';

const { post } = operationsOf('older');

interface PaymentScheduleRequest {
  amountToPay?: string | number;
  applicationId?: string;
  contractId?: string;
  frequency?: string;
  invoiceId?: string;
  nextScheduledDate?: string;
  paymentToken?: string;
  receiptEmailAddress?: string;
  receiptMobileNumber?: string;
  touchPointId?: string;
  accountConfigId?: string;
}

interface ScheduledPaymentUpdate extends PaymentScheduleRequest {
  paymentScheduleId: string;
  paymentMethodId?: string;
}

export interface AutopayUpdate {
  scheduleId: string;
  publishableKey?: string;
  paymentMethodId?: string;
  contractId?: string;
  /** "Y" skips the next payment. */
  suspendAPO?: string | boolean | null;
  email?: string;
}

const scheduleFields = {
  dryRun: true,
  ...eachSent<PaymentScheduleRequest>(
    'amountToPay',
    'applicationId',
    'contractId',
    'frequency',
    'invoiceId',
    'nextScheduledDate',
    'paymentToken',
    'receiptEmailAddress',
    'receiptMobileNumber',
    'touchPointId',
    'accountConfigId',
  ),
};

export const paymentScheduleOperations = {
  paymentSchedule: post<PaymentScheduleRequest, unknown>('/member/payments/paymentSchedule', scheduleFields),
  updateScheduledPayment: post<ScheduledPaymentUpdate, unknown>(
    '/member/payments/putPaymentSchedule/{paymentScheduleId}',
    { ...scheduleFields, paymentMethodId: sent('paymentMethodId') },
  ),
  updateApo: post<AutopayUpdate, unknown>('/member/payments/putPaymentSchedule/{scheduleId}', {
    ...eachSent<AutopayUpdate>('publishableKey', 'paymentMethodId', 'contractId'),
    apoInd: true,
    suspendAPO: present('suspendAPO', null),
    receiptEmailAddress: sent('email'),
  }),
} satisfies Record<string, Operation>;
