import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { FormCheck } from '@/components/form/checkForm';
import type { useForm } from '@/components/form/useForm';
import {
  type BankForm,
  bankChecks,
  type CardForm,
  cardChecks,
  cardProcessor,
} from '@/features/payments/parts';
import { useTexts } from '@/member/texts';
import { useChat } from '../../conversation/useChat';
import { getOpenForm } from '../../selectors';
import { LONGEST_NAME } from './formRules';

const NOT_KEPT = { isKept: false, isPreferred: false };
export const NO_CARD: CardForm = { name: '', number: '', expiry: '', securityCode: '', ...NOT_KEPT };
export const NO_ACCOUNT: BankForm = { accountHolder: '', accountNumber: '', routingNumber: '', ...NOT_KEPT };

export const CHECKING = 'Checking';
export const SAVINGS = 'Savings';

type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
type Token = { id: string; last4: string };

/** The form's field for each of the payment processor's error codes. */
const FIELDS: Readonly<Record<string, keyof CardForm>> = {
  incorrect_number: 'number',
  invalid_number: 'number',
  expired_card: 'expiry',
  invalid_expiry_month: 'expiry',
  invalid_expiry_year: 'expiry',
  incorrect_cvc: 'securityCode',
  invalid_cvc: 'securityCode',
};

/** Validates the entries like payments do, sends them to the payment processor, and gives the assistant the token. */
export function useTokeniser(stripeKey = '') {
  const texts = useTexts('payments');
  const { cardValidationNumberIncomplete: refused } = useTexts('chatBot');
  const chat = useChat();
  const { getState } = useStore<object>();
  const ownForm = useSelector(getOpenForm);
  const [problem, setProblem] = useState<string>();

  const pass = (token: Token, typeOfPayment: 'card' | 'bank', { isKept, isPreferred }: typeof NOT_KEPT) => {
    // In the meantime, the member may have cancelled, or another member may have signed in.
    if (getOpenForm(getState()) !== ownForm) return false;
    const name = typeOfPayment === 'card' ? texts.card : texts.bankAccount;
    void chat.addActionToConversation(
      'submit',
      {
        stripeToken: token.id,
        lastFour: token.last4,
        typeOfPayment,
        savePayment: isKept,
        defaultPayment: isPreferred,
      },
      `${name} ${token.last4}`,
    );
    return true;
  };
  const canAsk = () => {
    setProblem(undefined);
    if (stripeKey.length > 1) return true;
    console.error('Error: this message must have a publishable key');
    setProblem(texts.methodNotChecked);
    return false;
  };

  const sendCard = async (form: Form<CardForm>) => {
    const checks: FormCheck<CardForm>[] = [
      ...cardChecks(texts, { asksConsent: false }),
      { fails: ({ name }) => name.length > LONGEST_NAME, message: texts.nameTooLong, fields: ['name'] },
    ];
    if (!canAsk() || !form.check(checks, { every: true })) return false;
    const answer = await cardProcessor.createCardToken(form.values, stripeKey);
    if ('token' in answer) return pass(answer.token, 'card', form.values);
    const field = FIELDS[answer.code ?? ''];
    if (field) form.check([{ fails: () => true, message: refused, fields: [field] }]);
    else setProblem(refused);
    return false;
  };
  const sendAccount = async (form: Form<BankForm>, bankType: string) => {
    const checks: FormCheck<BankForm>[] = [
      ...bankChecks(texts, { asksConsent: false }),
      {
        fails: ({ accountHolder }) => accountHolder.length > LONGEST_NAME,
        message: texts.nameTooLong,
        fields: ['accountHolder'],
      },
    ];
    if (!canAsk() || !form.check(checks, { every: true })) return false;
    const answer = await cardProcessor.createBankToken(form.values, stripeKey, bankType);
    if ('token' in answer) return pass(answer.token, 'bank', form.values);
    setProblem(refused);
    return false;
  };
  return { sendCard, sendAccount, problem, clearProblem: () => setProblem(undefined) };
}
