import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useToday } from '@/components/calendar/useToday';
import { asOfToday, type OrderLine, type OrderSource } from '../rules/order';
import { getPlanDetails } from '../selectors';
import { usePaymentsHome } from '../usePaymentsHome';
import { Checking } from './Checking';
import { NothingToReview } from './NothingToReview';
import { PlansAhead } from './PlansAhead';
import { Review } from './Review';
import { ReviewedRows } from './ReviewedRows';
import { usePaying } from './usePaying';

export interface ReviewedLine extends Omit<OrderLine, 'plan'> {
  /** If several plans are paid together, the one that this payment is for. */
  contractId?: string;
}

interface ReviewedPayment {
  source: OrderSource;
  contractId: string;
  paymentScheduleId?: string;
  /** One line for each payment. */
  lines: readonly ReviewedLine[];
  email: string;
}

/**
 * The only page that makes payments, for all forms. While the outcome of an earlier payment is unknown, the member
 * can't make another one.
 */
export default function ReviewPayment({ lines, ...reviewed }: Partial<ReviewedPayment>) {
  const { contractId, source } = reviewed;
  // A link may open this page without anything to pay.
  if (!lines?.length || !contractId || !source) return <NothingToReview />;
  return <Paying email="" {...reviewed} source={source} contractId={contractId} lines={lines} />;
}

function Paying({ contractId, lines, ...reviewed }: ReviewedPayment) {
  const latest = useSelector(getPlanDetails);
  // The member agrees to the amounts that were shown when the page opened.
  const [plans] = useState(latest);
  // Payments for "today" are made on the day when the button is pressed.
  useToday();
  const order = asOfToday({
    ...reviewed,
    lines: lines.map(({ contractId: own = contractId, ...line }) => ({
      ...line,
      plan: plans.find(plan => plan.contractId === own) ?? { contractId: own },
    })),
  });
  const toPayments = usePaymentsHome();
  const { stage, look, ...paying } = usePaying(order);
  return stage === 'unknown' || stage === 'notFound' ? (
    <Checking
      lines={lines}
      onCheck={look}
      onSendAgain={stage === 'notFound' ? paying.submit : undefined}
      onBack={toPayments}
    />
  ) : (
    <Review {...order} {...paying} stage={stage}>
      {order.source === 'advance' ? <PlansAhead {...order} /> : <ReviewedRows {...order} />}
    </Review>
  );
}
