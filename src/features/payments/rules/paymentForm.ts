/*
 * Holds the rules of the payment form: which dates it offers, which amount it stands for and which
 * entries it refuses. `datesOf` supplies the initial date and the last allowed one; the latter
 * goes into `paymentChecks` as `maxDate`. The checks read the typed text again through
 * `readAmount` and `readDate`, and `amountOf` gives them the same amount that will be paid.
 */
import { addDays } from 'date-fns/addDays';
import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import type { FormCheck } from '@/components/form/checkForm';
import { ValidationRules } from '@/components/form/ValidationRules';
import { formatDate } from '@/format/formatDate';
import { formatMoney, readAmount } from '@/format/money';
import { readDate } from '@/format/readDate';
import { mostToPay } from '@/member/payments/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import type { Language } from '@/services/member/session';
import type { PaymentsTexts } from '@/texts/payments';
import type { PaymentSource } from '../records';
import { isLater, isOneTime } from './order';
import { replaceDynamicValues } from './texts';

export const isValidEmail = (text = '') => ValidationRules.EMAIL.validateFormat(text.trim());
export const isValidPhone = (text = '') =>
  ValidationRules.PHONE.rules.every(({ validation }) => validation(text));

/**
 * In days, counted from now. It applies when there is no due date or the due date has passed.
 */
const LONGEST_WAIT = 90;

/** Formats a date as "MM/DD/YYYY", which payments use. */
export const toDay = (date: Date) => formatDate(date, 'MM/dd/yyyy') ?? '';

/** The form's initial date, and the last one that it allows. On its due date, a bill already counts as overdue. */
export function datesOf(
  { invoiceDueDt, planAmountDue = 0 }: PlanDetail,
  source: PaymentSource,
  now = new Date(),
) {
  const due = readDate(invoiceDueDt ?? '');
  // The due date is compared with the present time, not just the day. At noon on May 10, 2025, a
  // bill due that day is no longer open, so the last date becomes August 8.
  const isOpen = due !== undefined && !isBefore(due, now);
  const last = isOpen ? due : addDays(now, LONGEST_WAIT);
  // Only the form for scheduling starts on the due date. A past due date alone isn't overdue:
  // something must still be owed.
  return {
    date: toDay(isOpen && source === 'scheduleaPayment' ? due : now),
    maxDate: toDay(last),
    isPastDue: due !== undefined && !isOpen && planAmountDue > 0,
  };
}

export interface PaymentForm {
  amountKind: 'fullAmount' | 'anotherAmount';
  /**
   * As typed, and ignored while `amountKind` is "fullAmount".
   */
  amount: string;
  date: string;
  methodId: string | null;
  email: string;
}

/** Cards that aren't saved can't be used for later payments. */
export const paysOnce = (methodId: string | null) =>
  methodId !== null && isOneTime({ paymentMethodId: methodId });

/** The amount that will be paid. `left` is offered as the full one. */
export const amountOf = ({ amountKind, amount }: PaymentForm, left: number) =>
  amountKind === 'fullAmount' ? left : (readAmount(amount) ?? 0);

/** Receipts are optional, so the address may be empty. */
export const emailCheck = ({ invalidEmail }: PaymentsTexts): FormCheck<{ email: string }> => ({
  // An address of spaces only counts as empty and passes.
  fails: ({ email }) => Boolean(email.trim()) && !isValidEmail(email),
  message: invalidEmail,
  fields: ['email'],
});

interface PaymentFormRules {
  texts: PaymentsTexts;
  plan: PlanDetail;
  /** What is left to pay. */
  left: number;
  maxDate: string;
  language: Language;
}

/** For `form.check(paymentChecks(…), { every: true })`. */
export function paymentChecks({
  texts,
  plan,
  left,
  maxDate,
  language,
}: PaymentFormRules): FormCheck<PaymentForm>[] {
  const last = readDate(maxDate);
  // Dates that can't be read pass here, so that the check of the date's form reports them.
  const isTooLate = ({ date }: PaymentForm) => {
    const day = readDate(date);
    return day !== undefined && last !== undefined && isAfter(day, last);
  };
  // An empty amount fails several checks at once. The order decides which message the member sees,
  // so the more specific ones must stay ahead of `negativeAmount`.
  return [
    emailCheck(texts),
    {
      fails: ({ amountKind, amount }) => amountKind === 'anotherAmount' && !amount.trim(),
      message: texts.amountRequired,
      fields: ['amount'],
    },
    {
      // `amountOf` turns unreadable text such as "1.250" into 0, so without this check the member
      // would be told that the amount is too low.
      fails: ({ amountKind, amount }) => amountKind === 'anotherAmount' && readAmount(amount) === undefined,
      message: texts.amountUnclear,
      fields: ['amount'],
    },
    { fails: form => amountOf(form, left) <= 0, message: texts.negativeAmount, fields: ['amount'] },
    {
      // This also limits the full amount, not only a typed one.
      fails: form => amountOf(form, left) > mostToPay(plan),
      message: replaceDynamicValues(texts.amountTooHigh, { amount: formatMoney(mostToPay(plan)) }),
      fields: ['amount'],
    },
    {
      // The pattern is needed because `readDate` accepts other notations too, such as
      // "2025-05-20". `readDate` in turn refuses days that don't exist, such as "02/30/2025",
      // which fit the pattern.
      fails: ({ date }) => !/^\d{2}\/\d{2}\/\d{4}$/.test(date) || !readDate(date),
      message: texts.dateRequired,
      fields: ['date'],
    },
    {
      fails: isTooLate,
      message: replaceDynamicValues(texts.dateTooLate, { date: formatDate(maxDate, 'long', { language }) }),
      fields: ['date'],
    },
    {
      fails: ({ date, methodId }) => paysOnce(methodId) && isLater(date),
      message: texts.paysTodayOnly,
      fields: ['date'],
    },
    { fails: ({ methodId }) => !methodId, message: texts.methodRequired, fields: ['methodId'] },
  ];
}
