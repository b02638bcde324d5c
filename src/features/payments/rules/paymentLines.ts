import { addDays } from 'date-fns/addDays';
import { isBefore } from 'date-fns/isBefore';
import { startOfDay } from 'date-fns/startOfDay';
import { readAmount } from '@/format/money';
import { readDate } from '@/format/readDate';
import type { PaymentLine } from '../records';
import { isLater, isOneTime } from './order';
import { toDay } from './paymentForm';

export const MOST_LINES = 5;

/** Today, if the payment is for today or the bill is already due. Otherwise tomorrow. */
export function firstDay(source: 'today' | 'schedule', invoiceDueDt = '', now = new Date()): string {
  const due = readDate(invoiceDueDt);
  const isDue = due !== undefined && isBefore(due, startOfDay(addDays(now, 1)));
  return toDay(source === 'today' || isDue ? now : addDays(now, 1));
}

/** An empty payment with a unique id. */
export const newLine = (lines: readonly PaymentLine[], dueDate: string): PaymentLine => ({
  id: Math.max(0, ...lines.map(({ id }) => id)) + 1,
  paymentAmount: '',
  paymentMethod: '',
  paymentMethodLabel: '',
  dueDate,
});

/** Why an amount can't be paid, as the key of the text that says so. */
export function amountProblem(typed: string, most: number) {
  const amount = readAmount(typed);
  if (typed && amount === undefined) return 'amountUnclear';
  if (!amount) return 'negativeAmount';
  return amount > most ? 'amountTooHigh' : undefined;
}

/** Marks missing and invalid values. */
export const validatePayments = (lines: readonly PaymentLine[], most: number): PaymentLine[] =>
  lines.map(line => ({
    ...line,
    paymentAmountError: amountProblem(line.paymentAmount, most) !== undefined,
    paymentMethodError: !line.paymentMethod,
    dueDateError: !readDate(line.dueDate),
  }));

/** The payments as they are stored while the member is away. Tokens of cards aren't stored. */
export const linesToKeep = (lines: readonly PaymentLine[]) =>
  lines.map(line =>
    isOneTime({ paymentMethodId: line.paymentMethod })
      ? { ...line, paymentMethod: '', paymentMethodLabel: '' }
      : line,
  );

/** The same payments on another day. Dates that have passed are replaced by the first possible one. */
export const linesFrom = (kept: readonly PaymentLine[], day: string) =>
  kept.map(line => (isLater(line.dueDate) ? line : { ...line, dueDate: day }));

/** Whether leaving would discard any entries. */
export const isFilledIn = (lines: readonly PaymentLine[]) =>
  lines.length > 1 || lines.some(({ paymentAmount, paymentMethod }) => paymentAmount || paymentMethod);

export const hasErrors = (lines: readonly PaymentLine[]) =>
  lines.some(
    ({ paymentAmountError, paymentMethodError, dueDateError }) =>
      paymentAmountError || paymentMethodError || dueDateError,
  );
