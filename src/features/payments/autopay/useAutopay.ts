import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useUnsent } from '@/components/form/useUnsent';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { ask } from '@/slices/flowMiddleware';
import { type AutopayForm, autopayRequest, isAutomatic } from '../rules/autopay';
import { getPlanDetail } from '../selectors';
import { payment } from '../state';

const { accountBalanceRequest, deletePaymentApoRequest } = payment.actions;

/** Whether a change arrived, the balance tells, also when its answer was lost. */
export function useAutopay(plan: PlanDetail) {
  const texts = useTexts('payments');
  const store = useStore<object>();
  const { popToTop } = useModule();
  const [isSending, setSending] = useState(false);
  const [problem, setProblem] = useState<string>();
  const mayLeave = useUnsent(isSending ? 'sending' : 'nothing');
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const change = async (request: UnknownAction, isDone: (now: PlanDetail) => boolean) => {
    setSending(true);
    setProblem(undefined);
    const { ended } = await ask(store, request);
    const balance = await ask(store, accountBalanceRequest({}));
    const now = getPlanDetail(store.getState(), plan.contractId);
    if (!isHere.current) return;
    setSending(false);
    const isKnown = balance.ended === 'succeeded' && now !== undefined;
    if (ended === 'succeeded' || (isKnown && isDone(now))) {
      mayLeave();
      popToTop();
    } else setProblem(isKnown ? texts.autopayNotChanged : texts.autopayNotKnown);
  };
  const { contractId, accountConfigId, publishableKey, scheduledAPO } = plan;
  return {
    isSending,
    problem,
    save: (form: AutopayForm) =>
      change(
        autopayRequest(plan, form),
        now =>
          isAutomatic(now) &&
          now.scheduledAPO?.paymentMethodId === form.methodId &&
          now.scheduledAPO?.receiptEmailAddress === form.email.trim(),
      ),
    turnOff: () =>
      change(
        deletePaymentApoRequest({
          paymentScheduleId: scheduledAPO?.paymentScheduleId ?? '',
          contractId,
          accountConfigId,
          publishableKey,
          source: 'auto',
        }),
        now => !isAutomatic(now),
      ),
  };
}
