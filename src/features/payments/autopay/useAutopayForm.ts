import { useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useFormPage } from '@/components/form/formMemory';
import { useForm } from '@/components/form/useForm';
import { useKeeping } from '@/components/form/useKeeping';
import { isAutomatic } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { useJustAdded } from '../methods/useJustAdded';
import type { AutopaySnapshot } from '../records';
import { type AutopayForm, autopayChecks } from '../rules/autopay';
import { methodChoices } from '../rules/methods';
import type { layouts } from '../screens';
import { getMethods } from '../selectors';
import { payment } from '../state';

const { saveSetupAutoPaySnapshot, clearSetupAutoPaySnapshot } = payment.actions;

export interface SetUp {
  plan: PlanDetail;
  /** A payment method that has just been added. */
  chosenId?: string;
  /** The values of the form when it was last left. */
  snapshot: AutopaySnapshot | null;
}

/**
 * The values of the form, which are kept when the member visits another page, reloads, or the session ends. Once it
 * `hasLeft`, there's no warning that it wasn't sent.
 */
export function useAutopayForm({ plan, chosenId, snapshot }: SetUp, hasLeft: boolean) {
  const { contractId, scheduledAPO, receiptEmailAddress } = plan;
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.digital>();
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const choose = (id?: string | null) =>
    methodChoices({ saved, chosenId: id ?? undefined, scheduledId: scheduledAPO?.paymentMethodId }).chosen
      ?.paymentMethodId ?? null;
  const [fresh] = useState<AutopayForm>(() => ({
    email: scheduledAPO?.receiptEmailAddress ?? receiptEmailAddress ?? '',
    methodId: choose(),
    hasConsented: false,
  }));
  const addedId = useJustAdded(chosenId);
  const [initial] = useState<AutopayForm>(() => {
    const { email, hasConsented, paymentMethodId } = snapshot?.contractId === contractId ? snapshot : {};
    return {
      email: email ?? fresh.email,
      hasConsented: hasConsented ?? false,
      methodId: choose(addedId ?? paymentMethodId),
    };
  });
  const form = useForm(initial, [], { unkept: 'its snapshot goes with the plan that is paid' });
  const { values } = form;
  const isWritten = !shallowEqual(values, fresh);
  const findPage = useFormPage();
  const keep = (paymentMethodId = values.methodId) => {
    const { email, hasConsented } = values;
    const place = isWritten ? findPage() : {};
    dispatch(saveSetupAutoPaySnapshot({ contractId, email, hasConsented, paymentMethodId, ...place }));
  };
  const forget = () => void dispatch(clearSetupAutoPaySnapshot());
  const mayLeave = useKeeping(values, isWritten, { keep: () => keep(), forget, hasLeft });

  return {
    ...form,
    saved,
    isComplete: () => {
      const isOffered = [...saved, scheduledAPO].some(one => one?.paymentMethodId === values.methodId);
      // The method may have been removed on another device.
      const isGone = {
        fails: () => values.methodId !== null && !isOffered,
        message: texts.methodRequired,
        fields: ['methodId' as const],
      };
      return form.check([...autopayChecks(texts, isAutomatic(plan)), isGone], { every: true });
    },
    /** Called when the form has been sent. */
    done: () => {
      forget();
      mayLeave();
    },
    addMethod: () => {
      // Clears the selected method, because the new one will be selected.
      keep(null);
      mayLeave();
      navigate('addPayment', { contractId, source: 'setupAutopay' });
    },
  };
}
