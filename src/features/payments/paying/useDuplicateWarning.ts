import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { PlanDetail } from '@/services/member/payments';
import { captureCalls } from '../calls/captureCalls';
import { duplicateCheckItem, duplicateWarning } from '../rules/duplicates';
import { getPayments, getScheduledPayments } from '../selectors';
import { payment } from '../state';
import type { ReviewedPayment } from './ReviewPayment';

/** Whether this payment is like one that was made or is planned. Without an answer nobody is warned, or held back. */
export function useDuplicateWarning(reviewed: ReviewedPayment & { plan: PlanDetail }) {
  const { plan, method, amount, date, source } = reviewed;
  const texts = useTexts('payments');
  const history = useSelector(getPayments);
  const schedules = useSelector(getScheduledPayments);
  const [item] = [duplicateCheckItem(plan, method, amount, date)];
  const { answer } = useAnswer(payment, captureCalls.checkDuplicatePay, [item]);
  return duplicateWarning({ plan, date, source, check: answer?.data, history, schedules }, texts);
}
