import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useIsHere } from '@/components/form/useIsHere';
import { useUnsent } from '@/components/form/useUnsent';
import { pause } from '@/native/pause';
import { useModule } from '@/navigation/useModule';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import { lookOn } from '../processing/lookOn';
import { isInDoubt, type PaymentOutcome } from '../processing/outcome';
import { pay, resumePayment } from '../processing/pay';
import { isForToday, type PaymentOrder } from '../rules/order';
import type { layouts } from '../screens';
import { payment } from '../state';
import { usePaymentsHome } from '../usePaymentsHome';
import { useOutcomeWords } from './useOutcomeWords';

/**
 * `looking`: it's still being checked whether an earlier payment of this bill arrived. `over`: the payment can't be
 * made any more, for example because the bill has changed. `unknown` and `notFound`: the payment may have arrived, or
 * still arrive.
 */
type Stage = 'looking' | 'open' | 'paying' | 'unknown' | 'notFound' | 'over';

const { saveConfirmationData } = payment.actions;
const TURN = 300;

/**
 * The next stage after an outcome. A change to a scheduled payment can simply be repeated, unless it is made today: then
 * the payments home shows what became of it.
 */
const stageAfter = (outcome: PaymentOutcome, order: PaymentOrder): Stage => {
  const { ended } = outcome;
  if (ended === 'changed' || ended === 'notPlanned' || (ended === 'refused' && outcome.wasPlanned))
    return 'over';
  if (order.paymentScheduleId) return isInDoubt(outcome) && isForToday(order) ? 'over' : 'open';
  if (ended === 'stopped') return 'over';
  return ended === 'notKnown' ? 'unknown' : ended === 'notFound' ? ended : 'open';
};

/** Makes a payment only once, and finds out its outcome. */
export function usePaying(order: PaymentOrder) {
  const plans = order.lines.map(({ plan }) => plan);
  const store = useStore<object>();
  const { navigate } = useModule<typeof layouts.digital>();
  const toPayments = usePaymentsHome();
  const [stage, setStage] = useState<Stage>('looking');
  const [problem, setProblem] = useState<string>();
  const isHere = useIsHere();
  const mayLeave = useUnsent(stage === 'paying' ? 'sending' : 'nothing');
  const { problemOf, tellLater, recordOf } = useOutcomeWords(order);

  const confirm = (outcome: Extract<PaymentOutcome, { ended: 'paid' }>) => {
    if (!payment.read(store.getState()).confirmationData)
      store.dispatch(saveConfirmationData(recordOf(outcome)));
    mayLeave();
    // Removes the form and review, so that the member can't go back and pay again.
    toPayments();
    navigate('paymentConfirmation', { source: order.source, contractId: plans[0]?.contractId });
  };

  const settle = (outcome: PaymentOutcome, wasSent: boolean) => {
    if (!isHere.current) return wasSent ? tellLater(outcome) : undefined;
    if (outcome.ended === 'paid') return confirm(outcome);
    setStage(stageAfter(outcome, order));
    setProblem(problemOf(outcome, wasSent));
  };

  const look = async (wasSent = false) => {
    store.dispatch(saveConfirmationData(null));
    let outcome = await resumePayment(store, plans);
    while (outcome.ended === 'running' && isHere.current) {
      await pause(TURN);
      outcome = await resumePayment(store, plans);
    }
    if (isHere.current) settle(outcome, wasSent);
  };

  const submit = async () => {
    if (stage !== 'open' && stage !== 'notFound') return;
    setStage('paying');
    setProblem(undefined);
    const payer = whoIsSignedIn(store.getState());
    const outcome = await pay(store, order);
    if (outcome.ended === 'running') return look(true);
    // Members who have opened another plan meanwhile still need to know.
    const isTheirs = outcome.ended === 'void' && whoIsSignedIn(store.getState()) === payer;
    settle(isTheirs ? { ended: 'notKnown' } : outcome, true);
  };

  const begin = useEffectEvent(() => void look());
  useEffect(() => begin(), []);
  const isOpen = stage === 'unknown' || stage === 'notFound';
  const lookAgain = useEffectEvent(async () => {
    await look(true);
    return true;
  });
  useEffect(() => {
    if (isOpen) return lookOn(() => lookAgain());
  }, [isOpen]);
  return { stage, problem, forgetProblem: () => setProblem(undefined), submit, look: () => look(true) };
}
