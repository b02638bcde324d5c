import { useSelector } from 'react-redux';
import type { OrderLine, OrderSource } from '../pay/order';
import { getPlanDetail } from '../selectors';
import { Checking } from './Checking';
import { NothingToReview } from './NothingToReview';
import { Review } from './Review';
import { usePaying } from './usePaying';

export type ReviewedLine = Omit<OrderLine, 'plan'>;

export interface ReviewedPayment {
  source: OrderSource;
  contractId: string;
  paymentScheduleId?: string;
  /** One payment each, all of them for this contract. */
  lines: readonly ReviewedLine[];
  email: string;
}

/** The one page that pays, for every form. While an earlier payment may have arrived, it offers no other one. */
export default function ReviewPayment({ lines, ...reviewed }: Partial<ReviewedPayment>) {
  const { contractId, source } = reviewed;
  // A link may lead here without anything to pay.
  if (!lines?.length || !contractId || !source) return <NothingToReview />;
  return <Paying email="" {...reviewed} source={source} contractId={contractId} lines={lines} />;
}

function Paying(reviewed: ReviewedPayment) {
  const current = useSelector((root: object) => getPlanDetail(root, reviewed.contractId));
  const plan = current ?? { contractId: reviewed.contractId };
  const { stage, submit, look, ...rest } = usePaying(plan, reviewed);
  if (stage === 'unknown') return <Checking lines={reviewed.lines} onCheck={look} />;
  return (
    <Review
      {...reviewed}
      plan={plan}
      {...rest}
      isBusy={stage !== 'open'}
      isPaying={stage === 'paying'}
      onSubmit={submit}
    />
  );
}
