import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { captureCalls } from '../calls/captureCalls';
import { paymentHistoryCalls } from '../calls/historyCalls';
import { duplicateCheckItem, duplicateWarning } from '../rules/duplicates';
import type { PaymentOrder } from '../rules/order';
import { getScheduledPayments } from '../selectors';
import { PaymentHistory, payment } from '../state';

const HELD = { takesHeld: true };

/** Whether this payment is like one that was made or is planned. Without an answer nobody is warned, or held back. */
export function useDuplicateWarning(order: PaymentOrder) {
  const texts = useTexts('payments');
  const { answer: history } = useAnswer(PaymentHistory, paymentHistoryCalls.paymentHistory, {}, HELD);
  const schedules = useSelector(getScheduledPayments);
  const { answer } = useAnswer(payment, captureCalls.checkDuplicatePay, order.lines.map(duplicateCheckItem));
  return duplicateWarning({ order, check: answer?.data, history, schedules }, texts);
}
