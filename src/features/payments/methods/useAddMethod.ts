import { useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { BankToken, CardToken } from '@/services/cardProcessor';
import type { PaymentMethodRecord } from '@/services/member/payments';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import { ask } from '@/slices/flowMiddleware';
import { cardProcessor, type TokenAnswer } from '../cardProcessor';
import type { BankForm, CardForm } from '../rules/methodForm';
import { buildMethodName, oneTimeMethod } from '../rules/methods';
import { replaceDynamicValues } from '../rules/texts';
import { getMethods, getPlanDetail } from '../selectors';
import { payment } from '../state';

const { savePaymentMethodRequest, paymentMethodsRequest, tempStripeToken, clearAll } = payment.actions;
const CODES = ['incorrect_number', 'incorrect_cvc', 'expired_card', 'incorrect_routing'] as const;

type Added = { method: PaymentMethodRecord } | { problem: string };
type Form = Pick<CardForm, 'isKept' | 'isPreferred'>;

interface ForPlan {
  contractId: string;
  /** Whether bank accounts are saved in any case. */
  keepsAccounts: boolean;
  /** Whether cards that pay once stay beside each other: several payments may need them. */
  keepsOthers: boolean;
}

/** Has a card or an account checked, and then keeps it or holds it for one payment. Resolves to what pays from now on. */
export function useAddMethod({ contractId, keepsAccounts, keepsOthers }: ForPlan) {
  const texts = useTexts('payments');
  const { changeNotKnown } = useTexts('general');
  const store = useStore<object>();
  const [isSending, setSending] = useState(false);
  const [problem, setProblem] = useState<string>();
  const isHere = useIsHere();
  const { publishableKey = '', accountConfigId } = getPlanDetail(store.getState(), contractId) ?? {};

  const save = async (token: CardToken | BankToken, priority: boolean, addBank: boolean): Promise<Added> => {
    const before = new Set(
      getMethods(store.getState(), contractId).map(({ paymentMethodId }) => paymentMethodId),
    );
    store.dispatch(clearAll());
    const outcome = await ask(
      store,
      savePaymentMethodRequest({
        paymentToken: token.id,
        contractId,
        priority,
        publishableKey,
        accountConfigId,
        addBank,
      }),
    );
    const saved = outcome.ended === 'succeeded' ? outcome.answer?.data : null;
    // The form that the member comes back to offers it.
    const list = await ask(store, paymentMethodsRequest({ accountConfigId, contractId }));
    // The list tells whether it was saved, whatever the answer says, and where none came.
    const method = getMethods(store.getState(), contractId).find(({ paymentMethodId, lastFour }) =>
      saved
        ? paymentMethodId === saved.paymentMethodId
        : lastFour === token.last4 && !before.has(paymentMethodId),
    );
    // The list may be behind the answer that names it.
    if (method || saved?.paymentMethodId) {
      if (!addBank) sendEvent('payment_add_method', {});
      return { method: method ?? { ...saved, paymentMethodId: saved?.paymentMethodId ?? '' } };
    }
    // The back end says this in words that are not for members.
    const exists = saved?.message === 'PaymentMethod Already Exist';
    const known = addBank ? texts.bankAccountExists : texts.cardExists;
    const isOpen = outcome.ended === 'failed' && outcome.isUnanswered && list.ended !== 'succeeded';
    if (isOpen) return { problem: changeNotKnown };
    return { problem: exists ? known : saved?.message || texts.methodNotChecked };
  };

  const add = async (answer: TokenAnswer<CardToken | BankToken>, form: Form, isAccount: boolean) => {
    if (!('token' in answer)) {
      const code = CODES.find(known => known === answer.code);
      return { problem: code ? texts[code] : texts.methodNotChecked };
    }
    if (form.isKept || (isAccount && keepsAccounts)) return save(answer.token, form.isPreferred, isAccount);
    const method = oneTimeMethod(answer.token);
    const others = keepsOthers ? payment.read(store.getState()).tempToken : null;
    store.dispatch(tempStripeToken([...(others ?? []), method]));
    return { method };
  };

  /** To a member who has gone on meanwhile, with the same plan open. */
  const tellLater = (end: Added) => {
    const name = 'method' in end ? buildMethodName(end.method, texts) : '';
    showAlert({
      message: 'problem' in end ? end.problem : replaceDynamicValues(texts.methodAdded, { method: name }),
    });
  };
  const run = async (
    checking: Promise<TokenAnswer<CardToken | BankToken>>,
    form: Form,
    isAccount = false,
  ): Promise<PaymentMethodRecord | undefined> => {
    const owner = whoIsSignedIn(store.getState());
    const isOver = () =>
      whoIsSignedIn(store.getState()) !== owner || !getPlanDetail(store.getState(), contractId);
    setSending(true);
    setProblem(undefined);
    const answer = await checking;
    // The card of who has signed out meanwhile must not pay for who comes next.
    const end = isOver() ? { problem: texts.methodNotChecked } : await add(answer, form, isAccount);
    if (!isHere.current) {
      if (!isOver()) tellLater(end);
      return undefined;
    }
    setSending(false);
    if ('method' in end) return end.method;
    setProblem(end.problem);
    return undefined;
  };
  return {
    isSending,
    problem,
    addCard: (card: CardForm) => run(cardProcessor.createCardToken(card, publishableKey), card),
    addAccount: (account: BankForm) =>
      run(cardProcessor.createBankToken(account, publishableKey), account, true),
  };
}
