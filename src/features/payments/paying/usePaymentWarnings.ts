import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useLongWait } from '@/components/text/useLongWait';
import { plannedFor } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { captureCalls } from '../calls/captureCalls';
import { paymentHistoryCalls } from '../calls/historyCalls';
import type { PaymentOrder } from '../rules/order';
import { duplicateCheckItem, paymentWarnings } from '../rules/warnings';
import { PaymentHistory, payment, SchedulePaymentHistory } from '../state';

const HELD = { takesHeld: true };

/** In milliseconds. After this time, the member may pay without the list of scheduled payments, and is told so. */
const PATIENCE = 5000;

/**
 * The warnings to show before a payment. Until the plan's check has answered, they are based on the app's own data.
 * Undefined until the scheduled payments have loaded, because the member could pay a scheduled bill again.
 */
export function usePaymentWarnings(order: PaymentOrder) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { answer: history } = useAnswer(PaymentHistory, paymentHistoryCalls.paymentHistory, {}, HELD);
  const {
    schedulePaymentHistorySuccess: held,
    schedulePaymentHistoryFailure: failure,
    schedulePaymentHistoryFetching: isAsked,
  } = useSelector(SchedulePaymentHistory.read);
  const isLate = useLongWait(isAsked, PATIENCE);
  /** While other pages load the list again, nothing changes here, because the member may be about to pay. */
  const [wasMissing, setMissing] = useState<boolean>();
  const isMissing = isLate || (isAsked ? wasMissing : Boolean(failure));
  if (isMissing !== wasMissing) setMissing(isMissing);
  const planned = plannedFor(
    held,
    order.lines.map(({ plan }) => plan),
  );
  // A list that couldn't be loaded again may lack what was scheduled since.
  const schedules = isMissing && !planned.length ? null : held;
  const { answer } = useAnswer(payment, captureCalls.checkDuplicatePay, order.lines.map(duplicateCheckItem));
  if (isMissing === undefined) return undefined;
  return paymentWarnings({ order, check: answer?.data, history, schedules }, texts, language);
}
