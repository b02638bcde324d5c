import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { useLongWait } from '@/components/text/useLongWait';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { Brings } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import type { PaymentOrder } from '../rules/order';
import { duplicateCheckItem, paymentWarnings } from '../rules/warnings';
import { getScheduledPayments } from '../selectors';
import { PaymentHistory, payment, SchedulePaymentHistory } from '../state';

/** In milliseconds. After this time, the member may pay without the plan's answers. */
const PATIENCE = 5000;

/**
 * Asks the plan once, when the review opens. Null if that failed, and undefined until the plan has answered. Earlier
 * answers don't count, and the button isn't busy again when the member chooses a card or another page asks.
 */
function useFreshAnswer<Answer, Failure>(request: UnknownAction & Brings<Answer, Failure>) {
  const store = useStore();
  const [answer, setAnswer] = useState<Answer | null>();
  const begin = useEffectEvent(async () => {
    const outcome = await ask(store, request, { isQuestion: true });
    setAnswer(outcome.ended === 'succeeded' ? outcome.answer : null);
  });
  useEffect(() => void begin(), []);
  return answer;
}

/**
 * The warnings to show before a payment. The review asks the plan for all that they are based on, because the bill may
 * have been paid or scheduled on another device. Undefined while the member has to wait for the answers.
 */
export function usePaymentWarnings(order: PaymentOrder) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const check = useFreshAnswer(payment.actions.checkDuplicatePayRequest(order.lines.map(duplicateCheckItem)));
  const history = useFreshAnswer(PaymentHistory.actions.actionPaymentHistoryRequest({}));
  const newest = useFreshAnswer(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  const held = useSelector(getScheduledPayments);
  const isWaiting = [check, history, newest].includes(undefined);
  const isLate = useLongWait(isWaiting, PATIENCE);
  if (isWaiting && !isLate) return undefined;
  // An earlier list still has the payment that this one replaces, but may lack others.
  const schedules = newest ?? (order.paymentScheduleId ? held : null);
  return paymentWarnings({ order, check: check?.data, history, schedules }, texts, language);
}
