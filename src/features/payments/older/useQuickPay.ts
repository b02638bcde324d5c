import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { isOwed } from '@/member/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import { usePaying } from '../paying/usePaying';
import { type PaymentOrder, today } from '../rules/order';
import { getMethods } from '../selectors';
import { payment } from '../state';

const NOT_CHOSEN = { paymentMethodId: '' };

/** All that is due, today, with the method that the member picks on each visit. */
export function useQuickPay(plan: PlanDetail, chosenId?: string) {
  const texts = useTexts('payments');
  const { ok } = useTexts('general');
  const { dispatch } = useStore();
  const { contractId, accountConfigId = '', receiptEmailAddress } = plan;
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const oneTime = useSelector((root: object) => payment.read(root).tempToken);
  const [methodId, setMethodId] = useState(chosenId);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    dispatch(payment.actions.paymentMethodsRequest({ accountConfigId }));
  }, [dispatch, accountConfigId]);

  const choices = [...saved, ...(oneTime ?? [])];
  const method = choices.find(({ paymentMethodId }) => paymentMethodId === methodId);
  const order: PaymentOrder = {
    source: 'quickPay',
    email: receiptEmailAddress,
    lines: [{ plan, amount: plan.planAmountDue ?? 0, date: today(), method: method ?? NOT_CHOSEN }],
  };
  const paying = usePaying(order);
  const submit = async () => {
    setMissing(!method);
    if (!method) return;
    if (isOwed(plan)) return paying.submit();
    showAlert({
      title: texts.errorNote,
      message: texts.noPaymentsDue,
      buttons: [{ title: ok }],
      dismissable: false,
    });
  };
  const choose = (id: string) => {
    setMethodId(id);
    setMissing(false);
  };
  return { ...paying, submit, order, choices, method, choose, isMissing };
}
