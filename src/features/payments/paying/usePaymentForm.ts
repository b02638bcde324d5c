import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useFormPage } from '@/components/form/formMemory';
import { useForm } from '@/components/form/useForm';
import { useKeeping } from '@/components/form/useKeeping';
import { formatMoney } from '@/format/money';
import { leftToPay } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { useJustAdded } from '../methods/useJustAdded';
import type { PaymentSnapshot, PaymentSource } from '../records';
import { methodChoices } from '../rules/methods';
import { fromToday, isLater, today } from '../rules/order';
import { amountOf, datesOf, type PaymentForm, paymentChecks, paysOnce } from '../rules/paymentForm';
import { readSnapshot, snapshotOf } from '../rules/snapshot';
import type { layouts } from '../screens';
import { getMethods, getScheduledPayments } from '../selectors';
import { payment } from '../state';

const { saveMakeAPaymentSnapshot, clearMakeAPaymentSnapshot } = payment.actions;

export interface PaidFor {
  plan: PlanDetail;
  source: PaymentSource;
  isForLater?: boolean;
  /** The scheduled payment is made today instead. */
  isForToday?: boolean;
  /** The scheduled payment that is being changed. */
  paymentScheduleId?: string;
  /** A payment method that was just added. */
  chosenId?: string;
  /** The values of the form when it was last left. */
  snapshot: PaymentSnapshot | null;
}

/** The values of the form, which are kept when the member visits another page, reloads, or the session ends. */
export function usePaymentForm({ snapshot, chosenId, isForLater, isForToday, ...paidFor }: PaidFor) {
  const { plan, source, paymentScheduleId } = paidFor;
  const { contractId, receiptEmailAddress, scheduledAPO } = plan;
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.digital>();
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const oneTime = useSelector((root: object) => payment.read(root).tempToken);
  const schedules = useSelector(getScheduledPayments) ?? [];
  const planned = schedules.find(schedule => schedule.paymentScheduleId === paymentScheduleId);
  const left = leftToPay(
    plan,
    schedules.filter(schedule => schedule !== planned),
  );
  const [dates] = useState(() => datesOf(plan, source));
  const choicesWith = (chosen?: string | null) =>
    methodChoices({
      saved,
      oneTime,
      chosenId: chosen ?? undefined,
      scheduledId: planned?.paymentMethodId ?? scheduledAPO?.paymentMethodId,
    });

  const [fresh] = useState<PaymentForm>(() => ({
    amountKind: planned && !isForToday && planned.amountToPay !== left ? 'anotherAmount' : 'fullAmount',
    amount: formatMoney(planned?.amountToPay, { sign: '' }),
    date: isForToday ? today() : (planned?.nextScheduledDate ?? (isForLater ? '' : dates.date)),
    methodId: choicesWith().chosen?.paymentMethodId ?? null,
    email: planned?.receiptEmailAddress ?? receiptEmailAddress ?? '',
  }));
  const [hasBegun, begin] = useKeptState('begun', false);
  const start = useEffectEvent(() => begin(true));
  useEffect(() => start(), []);
  const addedId = useJustAdded(chosenId);
  const [initial] = useState<PaymentForm>(() => {
    const kept = readSnapshot(snapshot, paidFor) ?? fresh;
    // "Pay now" always starts with today, "Schedule" and "Change" with a later day, whatever date was left in the form.
    const wantsLater = isForLater || (paymentScheduleId && !isForToday);
    const isOther = !wantsLater || !isLater(kept.date);
    const asked = !hasBegun && isOther ? { ...kept, date: fresh.date } : kept;
    const { chosen } = choicesWith(addedId ?? asked.methodId);
    return { ...asked, ...chosenMethod(chosen?.paymentMethodId ?? null) };
  });
  const checks = paymentChecks({ texts, plan, left, maxDate: dates.maxDate, language: useLanguage() });
  const form = useForm(initial, checks, { unkept: 'its snapshot goes with the plan that is paid' });
  const [isRefused, setRefused] = useState(false);
  const { values } = form;
  const { choices } = choicesWith();
  const method = choices.find(({ paymentMethodId }) => paymentMethodId === values.methodId) ?? null;
  const isWritten = !shallowEqual(values, fresh);

  const findPage = useFormPage();
  const keep = (withMethod = method) => {
    const snapshot = snapshotOf(values, paidFor, dates.maxDate, withMethod);
    const place = isWritten ? { ...findPage(), isPayment: true } : {};
    dispatch(saveMakeAPaymentSnapshot({ ...snapshot, ...place }));
  };
  const forget = () => void dispatch(clearMakeAPaymentSnapshot());
  const mayLeave = useKeeping(values, isWritten, { keep: () => keep(), forget });

  const review = () => {
    keep();
    // The selected card may have been removed on another device.
    const isGone = { fails: () => !method, message: texts.methodRequired, fields: ['methodId' as const] };
    const isRight = form.check([...checks, isGone], { every: true });
    setRefused(!isRight);
    if (!isRight || !method) return;
    mayLeave();
    navigate('reviewPayment', {
      source,
      contractId,
      paymentScheduleId,
      lines: [{ amount: amountOf(values, left), date: fromToday(values.date), method }],
      email: values.email.trim(),
    });
  };
  const addMethod = () => {
    // Clears the selected method, because the new one will be selected.
    keep(null);
    mayLeave();
    navigate('addPayment', { contractId, source, paymentScheduleId });
  };
  const choose = (methodId: string) => form.change(chosenMethod(methodId));
  const lastDay = paysOnce(values.methodId) ? today() : dates.maxDate;
  return { ...form, left, isRefused, choices, dates, lastDay, review, addMethod, choose };
}

const chosenMethod = (methodId: string | null): Pick<PaymentForm, 'methodId'> & Partial<PaymentForm> =>
  paysOnce(methodId) ? { methodId, date: today() } : { methodId };
