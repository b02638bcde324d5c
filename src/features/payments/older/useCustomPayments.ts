import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useFormPage } from '@/components/form/formMemory';
import { useForm } from '@/components/form/useForm';
import { useKeeping } from '@/components/form/useKeeping';
import { readAmount } from '@/format/money';
import { mostToPay } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { useJustAdded } from '../methods/useJustAdded';
import type { PaymentLine } from '../records';
import { buildMethodName } from '../rules/methods';
import { fromToday } from '../rules/order';
import { emailCheck } from '../rules/paymentForm';
import { hasErrors, isFilledIn, linesToKeep, validatePayments } from '../rules/paymentLines';
import type { layouts } from '../screens';
import { getMethods } from '../selectors';
import { payment } from '../state';
import type { CustomPaymentsProps } from './CustomPayments';
import { usePaymentLines } from './usePaymentLines';

const { changeSchedulePayEmail, saveCustomPaymentsSnapshot, clearCustomPaymentsSnapshot } = payment.actions;

/** The values of the form, which are kept when the member visits another page, reloads, or the session ends. */
export function useCustomPayments({ plan, source, snapshot, chosenId }: CustomPaymentsProps) {
  const { contractId } = plan;
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.legacy>();
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const oneTime = useSelector((root: object) => payment.read(root).tempToken) ?? [];
  const written = useSelector((root: object) => payment.read(root).schedulePayEmail);
  const left = snapshot?.contractId === contractId && snapshot.source === source ? snapshot : undefined;
  const checks = [emailCheck(texts)];
  const email = useForm({ email: left?.email ?? written ?? plan.receiptEmailAddress ?? '' }, checks, {
    unkept: 'its snapshot goes with the plan that is paid',
  });
  const { put, ...entries } = usePaymentLines(plan, source, left?.lines);
  const { lines } = entries;
  const addedId = useJustAdded(chosenId);
  const choose = useEffectEvent(() => {
    const added = [...saved, ...oneTime].find(({ paymentMethodId }) => paymentMethodId === addedId);
    if (!added) return;
    const chosen = {
      paymentMethod: added.paymentMethodId,
      paymentMethodLabel: buildMethodName(added, texts),
      paymentMethodError: false,
    };
    put(lines.map(line => (line.paymentMethod && lines.length > 1 ? line : { ...line, ...chosen })));
  });
  useEffect(() => choose(), []);
  // Cards that aren't saved can only be used today.
  const methods = source === 'today' ? [...saved, ...oneTime] : saved;
  const methodOf = ({ paymentMethod }: PaymentLine) =>
    methods.find(({ paymentMethodId }) => paymentMethodId === paymentMethod);

  const address = email.values.email.trim();
  const isWritten = isFilledIn(lines);
  const findPage = useFormPage();
  const keep = () =>
    void dispatch(
      saveCustomPaymentsSnapshot({
        contractId,
        source,
        lines: linesToKeep(lines),
        email: email.values.email,
        ...(isWritten && { ...findPage(), isPayment: true }),
      }),
    );
  const forget = () => void dispatch(clearCustomPaymentsSnapshot());
  const mayLeave = useKeeping(lines, isWritten, { keep, forget });

  const review = () => {
    // The card may have been removed since it was selected.
    const checked = validatePayments(
      lines.map(line => (methodOf(line) ? line : { ...line, paymentMethod: '' })),
      mostToPay(plan),
    );
    put(checked);
    keep();
    if (!email.check(checks) || hasErrors(checked)) return;
    dispatch(changeSchedulePayEmail(address || null));
    mayLeave();
    navigate('PaymentsReview', {
      source,
      contractId,
      email: address,
      lines: checked.flatMap(line => {
        const method = methodOf(line);
        return method
          ? { amount: readAmount(line.paymentAmount) ?? 0, date: fromToday(line.dueDate), method }
          : [];
      }),
    });
  };
  const addMethod = () => {
    keep();
    mayLeave();
    navigate('AddPaymentMethod', { contractId, source, origin: 'customize' });
  };
  return { ...entries, methods, email, review, addMethod };
}
