import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { PlanDetail } from '@/services/member/payments';
import { captureCalls } from '../calls/captureCalls';
import { paymentHistoryCalls } from '../calls/historyCalls';
import { duplicateCheckItem, duplicateWarning } from '../rules/duplicates';
import { getScheduledPayments } from '../selectors';
import { PaymentHistory, payment } from '../state';
import type { ReviewedPayment } from './ReviewPayment';

const HELD = { takesHeld: true };

/** Whether this payment is like one that was made or is planned. Without an answer nobody is warned, or held back. */
export function useDuplicateWarning(reviewed: ReviewedPayment & { plan: PlanDetail }) {
  const { plan, lines, source } = reviewed;
  const texts = useTexts('payments');
  const { answer: history } = useAnswer(PaymentHistory, paymentHistoryCalls.paymentHistory, {}, HELD);
  const schedules = useSelector(getScheduledPayments);
  const { answer } = useAnswer(
    payment,
    captureCalls.checkDuplicatePay,
    lines.map(({ method, amount, date }) => duplicateCheckItem(plan, method, amount, date)),
  );
  return duplicateWarning(
    { plan, dates: lines.map(({ date }) => date), source, check: answer?.data, history, schedules },
    texts,
  );
}
