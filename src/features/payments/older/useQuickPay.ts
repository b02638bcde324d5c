import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useToday } from '@/components/calendar/useToday';
import { leftToPay, toReplace } from '@/member/payments/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import { usePaying } from '../paying/usePaying';
import { type PaymentOrder, today } from '../rules/order';
import { getMethods, getScheduledPayments } from '../selectors';
import { payment } from '../state';

const NOT_CHOSEN = { paymentMethodId: '' };

/** Pays the whole amount due, today. The member chooses the payment method on each visit, unless there is only one. */
export function useQuickPay(plan: PlanDetail, chosenId?: string) {
  const dispatch = useDispatch();
  const { contractId, accountConfigId = '', receiptEmailAddress } = plan;
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const oneTime = useSelector((root: object) => payment.read(root).tempToken);
  const [pickedId, setPickedId] = useState(chosenId);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    dispatch(payment.actions.paymentMethodsRequest({ accountConfigId }));
  }, [dispatch, accountConfigId]);

  const schedules = useSelector(getScheduledPayments);
  // The date changes at midnight, because the payment is made on the day when the button is pressed.
  useToday();
  const choices = [...saved, ...(oneTime ?? [])];
  // A single account is preselected.
  const methodId = pickedId ?? (choices.length === 1 ? choices[0]?.paymentMethodId : undefined);
  const method = choices.find(({ paymentMethodId }) => paymentMethodId === methodId);
  const order: PaymentOrder = {
    source: 'quickPay',
    paymentScheduleId: toReplace(plan, schedules)?.paymentScheduleId,
    email: receiptEmailAddress,
    lines: [{ plan, amount: leftToPay(plan, schedules), date: today(), method: method ?? NOT_CHOSEN }],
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
