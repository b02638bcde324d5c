import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { BankToken, CardToken } from '@/services/cardProcessor';
import type { SavedPaymentMethod } from '@/services/member/payments';
import type { Envelope } from '@/services/response';
import { ask } from '@/slices/flowMiddleware';
import { cardProcessor, type TokenAnswer } from '../cardProcessor';
import type { BankForm, CardForm } from '../rules/methodForm';
import { oneTimeMethod } from '../rules/methods';
import { getPlanDetail } from '../selectors';
import { payment } from '../state';

const { savePaymentMethodRequest, paymentMethodsRequest, tempStripeToken, clearAll } = payment.actions;
const CODES = ['incorrect_number', 'incorrect_cvc', 'expired_card', 'incorrect_routing'] as const;

/** Has a card or an account checked, and then keeps it or holds it for one payment. Tells under which id it pays. */
export function useAddMethod(contractId: string, onAdded: (methodId: string) => void) {
  const texts = useTexts('payments');
  const store = useStore<object>();
  const [isSending, setSending] = useState(false);
  const [problem, setProblem] = useState<string>();
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  const { publishableKey = '', accountConfigId } = getPlanDetail(store.getState(), contractId) ?? {};

  const save = async (paymentToken: string, addBank: boolean) => {
    store.dispatch(clearAll());
    const request = { paymentToken, contractId, priority: false, publishableKey, accountConfigId, addBank };
    const outcome = await ask(store, savePaymentMethodRequest(request));
    const saved =
      outcome.ended === 'succeeded' ? (outcome.answer as Envelope<SavedPaymentMethod>)?.data : null;
    if (!saved?.paymentMethodId) {
      const exists = addBank && saved?.message === 'PaymentMethod Already Exist';
      return { problem: exists ? texts.bankAccountExists : saved?.message || texts.methodNotChecked };
    }
    if (!addBank) sendEvent('payment_add_method', {});
    // The form that the member comes back to offers it.
    await ask(store, paymentMethodsRequest({ accountConfigId, contractId }));
    return { methodId: saved.paymentMethodId };
  };

  const add = async (answer: TokenAnswer<CardToken | BankToken>, isKept: boolean, isAccount: boolean) => {
    if (!('token' in answer)) {
      const code = CODES.find(known => known === answer.code);
      return { problem: code ? texts[code] : texts.methodNotChecked };
    }
    if (isKept || isAccount) return save(answer.token.id, isAccount);
    store.dispatch(tempStripeToken([oneTimeMethod(answer.token)]));
    return { methodId: answer.token.id };
  };

  const run = async (adding: () => Promise<{ methodId?: string; problem?: string }>) => {
    setSending(true);
    setProblem(undefined);
    const end = await adding();
    if (!isHere.current) return;
    setSending(false);
    setProblem(end.problem);
    if (end.methodId) onAdded(end.methodId);
  };
  return {
    isSending,
    problem,
    addCard: (card: CardForm) =>
      run(async () => add(await cardProcessor.createCardToken(card, publishableKey), card.isKept, false)),
    addAccount: (account: BankForm) =>
      run(async () => add(await cardProcessor.createBankToken(account, publishableKey), true, true)),
  };
}
