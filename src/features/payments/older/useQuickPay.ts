import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useToday } from '@/components/calendar/useToday';
import type { PlanDetail } from '@/services/member/payments';
import { usePaying } from '../paying/usePaying';
import { type PaymentOrder, today } from '../rules/order';
import { getMethods } from '../selectors';
import { payment } from '../state';

const NOT_CHOSEN = { paymentMethodId: '' };

/** All that is due, today, with the method that the member picks on each visit, unless there is but one. */
export function useQuickPay(plan: PlanDetail, chosenId?: string) {
  const { dispatch, getState } = useStore<object>();
  const { contractId, accountConfigId = '', receiptEmailAddress } = plan;
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const oneTime = useSelector((root: object) => payment.read(root).tempToken);
  const [pickedId, setPickedId] = useState(chosenId);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    const { paymentMethodsAsked, paymentMethodsFetching, paymentMethodsData } = payment.read(getState());
    const isAsked = paymentMethodsAsked?.accountConfigId === accountConfigId;
    // The page has asked ahead, where it could.
    if (isAsked && (paymentMethodsFetching || paymentMethodsData)) return;
    dispatch(payment.actions.paymentMethodsRequest({ accountConfigId }));
  }, [dispatch, getState, accountConfigId]);

  // What is due is paid on the day that its button is pressed.
  useToday();
  const choices = [...saved, ...(oneTime ?? [])];
  // Where there is one account only, there is nothing to choose.
  const methodId = pickedId ?? (choices.length === 1 ? choices[0]?.paymentMethodId : undefined);
  const method = choices.find(({ paymentMethodId }) => paymentMethodId === methodId);
  const order: PaymentOrder = {
    source: 'quickPay',
    email: receiptEmailAddress,
    lines: [{ plan, amount: plan.planAmountDue ?? 0, date: today(), method: method ?? NOT_CHOSEN }],
  };
  const paying = usePaying(order);
  const submit = async () => {
    setMissing(!method);
    if (method) await paying.submit();
  };
  const choose = (id: string) => {
    setPickedId(id);
    setMissing(false);
  };
  return { ...paying, submit, order, choices, method, choose, isMissing };
}
