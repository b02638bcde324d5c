import type { PlanDetail } from '@/services/member/payments';

/** Who pays instead of the member, by the name of the text that says so. */
export const payerOf = ({ billAssocCode, paymentType }: PlanDetail) =>
  billAssocCode ? 'paidByEmployer' : paymentType ? 'paidByPension' : null;
