import { useSelector } from 'react-redux';
import type { PaymentMethodRecord } from '@/services/member/payments';
import type { PaymentSource } from '../records';
import { getPlanDetail } from '../selectors';
import { Checking } from './Checking';
import { Review } from './Review';
import { usePaying } from './usePaying';

export interface ReviewedPayment {
  source: PaymentSource;
  contractId: string;
  paymentScheduleId?: string;
  amount: number;
  /** "MM/DD/YYYY" */
  date: string;
  method: PaymentMethodRecord;
  email: string;
}

/** The one page that pays. While an earlier payment may have arrived, it offers no other one. */
export default function ReviewPayment(reviewed: ReviewedPayment) {
  const current = useSelector((root: object) => getPlanDetail(root, reviewed.contractId));
  const plan = current ?? { contractId: reviewed.contractId };
  const { stage, problem, submit, look } = usePaying(plan, reviewed);
  if (stage === 'unknown') return <Checking amount={reviewed.amount} onCheck={look} />;
  return (
    <Review
      {...reviewed}
      plan={plan}
      problem={problem}
      isBusy={stage !== 'open'}
      isPaying={stage === 'paying'}
      onSubmit={submit}
    />
  );
}
