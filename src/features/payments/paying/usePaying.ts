import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useIsHere } from '@/components/form/useIsHere';
import { useUnsent } from '@/components/form/useUnsent';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PaymentOutcome } from '../processing/outcome';
import { pay, resumePayment } from '../processing/pay';
import { type PaymentOrder, today } from '../rules/order';
import { confirmationOf } from '../rules/receipt';
import type { layouts } from '../screens';
import { getMethods } from '../selectors';
import { payment } from '../state';

/**
 * `looking`: nobody has said yet that an earlier payment of this bill didn't arrive. `changed`: the bill is another one
 * by now, so this payment is over.
 */
type Stage = 'looking' | 'open' | 'paying' | 'unknown' | 'changed';

const { saveConfirmationData } = payment.actions;
const TURN = 300;
const ENDS: Partial<Record<PaymentOutcome['ended'], Stage>> = { notKnown: 'unknown', changed: 'changed' };

/** Pays this order once, and finds out what became of it. Without lines yet, `plans` are those that will be paid. */
export function usePaying(order: PaymentOrder, plans = order.lines.map(({ plan }) => plan)) {
  const texts = useTexts('payments');
  const store = useStore<object>();
  const { popToTop, navigate } = useModule<typeof layouts.digital>();
  const [stage, setStage] = useState<Stage>('looking');
  const [problem, setProblem] = useState<string>();
  const isHere = useIsHere();
  const mayLeave = useUnsent(stage === 'paying' ? 'sending' : 'nothing');

  /** A payment that was sent earlier, perhaps with another amount, is confirmed as the plan knows it. */
  const confirm = ({ payments }: Extract<PaymentOutcome, { ended: 'paid' }>) => {
    const [first] = payments;
    if (!payment.read(store.getState()).confirmationData) {
      const { scheduledDate: date = today(), lastFour } = first ?? {};
      const lines = order.lines.slice(0, 1).map(line => {
        const saved = getMethods(store.getState(), line.plan.contractId);
        return { ...line, date, method: saved.find(method => method.lastFour === lastFour) ?? line.method };
      });
      store.dispatch(saveConfirmationData(confirmationOf(lines, null, texts, payments)));
    }
    mayLeave();
    // Back from the confirmation nobody finds a payment to send again.
    popToTop();
    navigate('paymentConfirmation', { source: order.source, contractId: plans[0]?.contractId });
  };

  const settle = (outcome: PaymentOutcome, wasSent: boolean) => {
    if (!isHere.current) return;
    if (outcome.ended === 'paid') return confirm(outcome);
    setStage(ENDS[outcome.ended] ?? 'open');
    const noRight = outcome.ended === 'refused' && outcome.status === 451 ? texts.lookOnly : undefined;
    if (outcome.ended === 'refused') setProblem(noRight ?? (outcome.message || texts.paymentRefused));
    else if (outcome.ended === 'changed') setProblem(texts.billChanged);
    else setProblem(wasSent ? texts.paymentNotMade : undefined);
  };

  const look = async (wasSent = false) => {
    store.dispatch(saveConfirmationData(null));
    let outcome = await resumePayment(store, plans);
    while (outcome.ended === 'running' && isHere.current) {
      await new Promise(resolve => setTimeout(resolve, TURN));
      outcome = await resumePayment(store, plans);
    }
    settle(outcome, wasSent);
  };

  const submit = async () => {
    if (stage !== 'open') return;
    setStage('paying');
    setProblem(undefined);
    const outcome = await pay(store, order);
    if (outcome.ended === 'running') await look(true);
    else settle(outcome, true);
  };

  const begin = useEffectEvent(() => void look());
  useEffect(() => begin(), []);
  return { stage, problem, forgetProblem: () => setProblem(undefined), submit, look: () => look(true) };
}
