import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useIsHere } from '@/components/form/useIsHere';
import { useUnsent } from '@/components/form/useUnsent';
import { pause } from '@/native/pause';
import { useModule } from '@/navigation/useModule';
import { lookOn } from '../processing/lookOn';
import type { PaymentOutcome } from '../processing/outcome';
import { pay, resumePayment } from '../processing/pay';
import type { PaymentOrder } from '../rules/order';
import type { layouts } from '../screens';
import { payment } from '../state';
import { useOutcomeWords } from './useOutcomeWords';

/**
 * `looking`: nobody has said yet that an earlier payment of this bill didn't arrive. `over`: it can't be made any more:
 * the bill is another one by now, say. `unknown` and `notFound`: it may have arrived, or still do.
 */
type Stage = 'looking' | 'open' | 'paying' | 'unknown' | 'notFound' | 'over';

const { saveConfirmationData } = payment.actions;
const TURN = 300;

/** What is found out about a payment whose answer was lost. A planned one that is changed is just changed again. */
const stageAfter = (outcome: PaymentOutcome, { paymentScheduleId }: PaymentOrder): Stage => {
  const { ended } = outcome;
  if (ended === 'changed' || (ended === 'refused' && outcome.wasPlanned)) return 'over';
  if (paymentScheduleId) return 'open';
  if (ended === 'stopped') return 'over';
  return ended === 'notKnown' ? 'unknown' : ended === 'notFound' ? ended : 'open';
};

/** Pays this order once, and finds out what became of it. Without lines yet, `plans` are those that will be paid. */
export function usePaying(order: PaymentOrder, plans = order.lines.map(({ plan }) => plan)) {
  const store = useStore<object>();
  const { popToTop, navigate } = useModule<typeof layouts.digital>();
  const [stage, setStage] = useState<Stage>('looking');
  const [problem, setProblem] = useState<string>();
  const isHere = useIsHere();
  const mayLeave = useUnsent(stage === 'paying' ? 'sending' : 'nothing');
  const { problemOf, tellLater, recordOf } = useOutcomeWords(order);

  const confirm = (outcome: Extract<PaymentOutcome, { ended: 'paid' }>) => {
    if (!payment.read(store.getState()).confirmationData)
      store.dispatch(saveConfirmationData(recordOf(outcome)));
    mayLeave();
    // Back from the confirmation nobody finds a payment to send again.
    popToTop();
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
    const outcome = await pay(store, order);
    if (outcome.ended === 'running') await look(true);
    else settle(outcome, true);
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
