import { addDays } from 'date-fns/addDays';
import { isBefore } from 'date-fns/isBefore';
import { startOfTomorrow } from 'date-fns/startOfTomorrow';
import { parseMoney } from '@/format/money';
import { readDate } from '@/format/readDate';
import type { PaymentLine } from '../records';
import { toDay } from './paymentForm';

export const MOST_LINES = 5;

/** Today where the bill is due already, and for payments of today; else tomorrow. */
export function firstDay(source: 'today' | 'schedule', invoiceDueDt = '', now = new Date()): string {
  const due = readDate(invoiceDueDt);
  const isDue = due !== undefined && isBefore(due, startOfTomorrow());
  return toDay(source === 'today' || isDue ? now : addDays(now, 1));
}

/** An empty payment with a number that no other one has. */
export const newLine = (lines: readonly PaymentLine[], dueDate: string): PaymentLine => ({
  id: Math.max(0, ...lines.map(({ id }) => id)) + 1,
  paymentAmount: '',
  paymentMethod: '',
  paymentMethodLabel: '',
  dueDate,
});

/** Marks what is missing or wrong. */
export const validatePayments = (lines: readonly PaymentLine[]): PaymentLine[] =>
  lines.map(line => ({
    ...line,
    paymentAmountError: !(parseMoney(line.paymentAmount) ?? 0),
    paymentMethodError: !line.paymentMethod,
    dueDateError: !readDate(line.dueDate),
  }));

export const hasErrors = (lines: readonly PaymentLine[]) =>
  lines.some(
    ({ paymentAmountError, paymentMethodError, dueDateError }) =>
      paymentAmountError || paymentMethodError || dueDateError,
  );
