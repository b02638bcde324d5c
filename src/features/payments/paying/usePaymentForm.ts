import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useForm } from '@/components/form/useForm';
import { useUnsent } from '@/components/form/useUnsent';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import type { PaymentSource } from '../records';
import { methodChoices } from '../rules/methods';
import { amountOf, datesOf, type PaymentForm, paymentChecks } from '../rules/paymentForm';
import type { layouts } from '../screens';
import { getMethods, getScheduledPayments } from '../selectors';
import { payment } from '../state';

interface Paid {
  plan: PlanDetail;
  source: PaymentSource;
  paymentScheduleId?: string;
  chosenId?: string;
}

/** What stands in the form. It is still there when the member comes back from the review, or with a new card. */
export function usePaymentForm({ plan, source, paymentScheduleId, chosenId }: Paid) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.digital>();
  const { contractId, receiptEmailAddress = '' } = plan;
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const oneTime = useSelector((root: object) => payment.read(root).tempToken);
  const planned = useSelector(getScheduledPayments)?.find(
    schedule => schedule.paymentScheduleId === paymentScheduleId,
  );
  const [dates] = useState(() => datesOf(plan, source));
  const [draft, keepDraft] = useKeptState<PaymentForm>('form', {
    amountKind: planned ? 'anotherAmount' : 'fullAmount',
    amount: planned?.amountToPay?.toFixed(2) ?? '',
    date: planned?.nextScheduledDate ?? dates.date,
    methodId: null,
    email: planned?.receiptEmailAddress ?? receiptEmailAddress ?? '',
  });
  const { choices, chosen } = methodChoices({
    saved,
    oneTime,
    chosenId: draft.methodId ?? chosenId,
    scheduledId: planned?.paymentMethodId ?? plan.scheduledAPO?.paymentMethodId,
  });
  const [initial] = useState({ ...draft, methodId: chosen?.paymentMethodId ?? null });
  const form = useForm(initial);
  const { values } = form;
  const isWritten = JSON.stringify(values) !== JSON.stringify(initial);
  const mayLeave = useUnsent(isWritten ? 'written' : 'nothing');

  const review = () => {
    const rules = { texts, plan, maxDate: dates.maxDate, asksEmail: Boolean(values.email.trim()) };
    const method = choices.find(({ paymentMethodId }) => paymentMethodId === values.methodId);
    if (!form.check(paymentChecks(rules), { every: true }) || !method) return;
    keepDraft(values);
    mayLeave();
    navigate('reviewPayment', {
      source,
      contractId,
      paymentScheduleId,
      amount: amountOf(values, plan),
      date: values.date,
      method,
      email: values.email.trim(),
    });
  };
  const addMethod = () => {
    // The new one will be chosen.
    keepDraft({ ...values, methodId: null });
    mayLeave();
    navigate('addPayment', { contractId, source, paymentScheduleId });
  };
  return { ...form, choices, dates, review, addMethod };
}
