/*
 * Turns a completed form into a payment method. The card processor first exchanges the form for a
 * token, and `run` waits for that and makes sure that the same member still has the plan. Then
 * `add` either passes the token to `saveMethod` or puts a method for single use into `tempToken`
 * in the store. Refusals become texts in `problem`, so that callers only get a method or
 * undefined.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import type { BankToken, CardToken } from '@/services/cardProcessor';
import type { PaymentMethodRecord } from '@/services/member/payments';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import { cardProcessor, type TokenAnswer } from '../cardProcessor';
import type { BankForm, CardForm } from '../rules/methodForm';
import { buildMethodName, oneTimeMethod } from '../rules/methods';
import { replaceDynamicValues } from '../rules/texts';
import { getPlanDetail } from '../selectors';
import { payment } from '../state';
import { saveMethod } from './saveMethod';

/**
 * Each code is also the key of its text, so a new one needs an entry in `texts`. Codes that aren't
 * listed get the general message.
 */
const CODES = ['incorrect_number', 'incorrect_cvc', 'expired_card', 'incorrect_routing'] as const;

type Added = { method: PaymentMethodRecord } | { problem: string };
type Form = Pick<CardForm, 'isKept' | 'isPreferred'>;

interface ForPlan {
  contractId: string;
  /** Bank accounts are saved even if the member doesn't ask for it. */
  keepsAccounts: boolean;
  /** Keeps several cards for single use at a time, because several payments may need them. */
  keepsOthers: boolean;
}

/** Validates a card or account, then saves it or keeps it for a single payment. Resolves to the new payment method. */
export function useAddMethod({ contractId, keepsAccounts, keepsOthers }: ForPlan) {
  const texts = useTexts('payments');
  const { changeNotKnown } = useTexts('general');
  const store = useStore<object>();
  const [isSending, setSending] = useState(false);
  const [problem, setProblem] = useState<string>();
  const isHere = useIsHere();
  const { publishableKey = '' } = getPlanDetail(store.getState(), contractId) ?? {};

  const save = async (
    token: CardToken | BankToken,
    isPreferred: boolean,
    isAccount: boolean,
  ): Promise<Added> => {
    const end = await saveMethod(store, { contractId, token, isPreferred, isAccount });
    if ('method' in end) return end;
    // Neither the answer nor the list has settled whether it was saved, so this must not be
    // presented as a refusal.
    if (end.refused === 'unknown') return { problem: changeNotKnown };
    const known = isAccount ? texts.bankAccountExists : texts.cardExists;
    // With `||`, an empty message also falls back to the general text.
    return { problem: end.refused === 'exists' ? known : end.message || texts.methodNotChecked };
  };

  const add = async (answer: TokenAnswer<CardToken | BankToken>, form: Form, isAccount: boolean) => {
    if (!('token' in answer)) {
      const code = CODES.find(known => known === answer.code);
      return { problem: code ? texts[code] : texts.methodNotChecked };
    }
    // An account that the member didn't tick is still saved if `keepsAccounts` is set. An unticked
    // card is held in either case.
    if (form.isKept || (isAccount && keepsAccounts)) return save(answer.token, form.isPreferred, isAccount);
    const method = oneTimeMethod(answer.token);
    // If one card is held already, `keepsOthers` leads to a list of two; otherwise the list
    // contains just the new one.
    const others = keepsOthers ? payment.read(store.getState()).tempToken : null;
    store.dispatch(payment.actions.tempStripeToken([...(others ?? []), method]));
    return { method };
  };

  /** For members who have left the page but still have the same plan open. */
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
    // Has to be read before the wait, because afterwards someone else may be signed in.
    const owner = whoIsSignedIn(store.getState());
    // Evaluated anew at each call. It also applies if the same member no longer has this plan
    // loaded.
    const isOver = () =>
      whoIsSignedIn(store.getState()) !== owner || !getPlanDetail(store.getState(), contractId);
    setSending(true);
    setProblem(undefined);
    const answer = await checking;
    // If the member has signed out, their card must not be available to the next one.
    const end = isOver() ? { problem: texts.methodNotChecked } : await add(answer, form, isAccount);
    // The page may have been closed during the wait. The outcome is then told in an alert, and
    // undefined keeps the caller from navigating. `isOver` is asked again because saving takes
    // time too, and the next member must not see the alert.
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
    // The processor gets the whole form, while `run` reads only the two choices about saving.
    addCard: (card: CardForm) => run(cardProcessor.createCardToken(card, publishableKey), card),
    addAccount: (account: BankForm) =>
      run(cardProcessor.createBankToken(account, publishableKey), account, true),
  };
}
