import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import { plannedFor, totalOf, totalPlanned } from '../../src/member/payments/whatToPay';
import type { ScheduledPayment } from '../../src/services/member/paymentHistory';
import type { Asking } from '../answering';
import { day, isoDay, writtenDay } from '../members/days';
import { tellOfHelp } from '../post/tellOfHelp';
import { nextToPay } from './ahead';
import { type Book, type BookedMethod, type BookToChange, owedIn } from './books';
import { sendReceipts, tellHolder } from './helpers';

const DAY = 'MM/dd/yyyy';

export const monthAfter = (date = '') => format(addMonths(parse(date, DAY, new Date()), 1), DAY);

/**
 * Autopay pays what is left of the latest bill besides scheduled payments, and then the part of each month that wasn't
 * paid in advance. It leaves out bills that are paid or overdue.
 */
function nextRun(book: Book, run: ScheduledPayment): ScheduledPayment {
  const due = book.invoices[0]?.due ?? '';
  const isForBill = run.nextScheduledDate === writtenDay(due);
  const owed = owedIn(book);
  if (isForBill && owed && due >= day()) {
    const left = totalOf([{ amount: owed }, { amount: -totalPlanned(plannedFor(book.schedules, [book])) }]);
    return { ...run, amountToPay: Math.max(left, 0) };
  }
  const next = nextToPay(book, isForBill ? due : isoDay(run.nextScheduledDate ?? ''));
  return { ...run, nextScheduledDate: writtenDay(next.due), amountToPay: next.amount };
}

/** Payments for a later day, with their current amounts. */
export const schedulesIn = (book: Book): ScheduledPayment[] =>
  book.schedules.map(schedule => (schedule.apoIndicator === 'Y' ? nextRun(book, schedule) : schedule));

export const autopayIn = (book: Book) => schedulesIn(book).find(({ apoIndicator }) => apoIndicator === 'Y');

/** Autopay, if it will pay the latest bill. If the member has skipped that bill, they have to pay it themselves. */
export const collectorOf = (book: Book) => {
  const run = autopayIn(book);
  return run?.nextScheduledDate === writtenDay(book.invoices[0]?.due ?? '') ? run : undefined;
};

/** Autopay is suspended while it leaves out a bill, or the month after it, because the member has skipped it. */
export function isResting(book: Book): boolean {
  const run = autopayIn(book);
  if (!run) return false;
  if (owedIn(book)) return !collectorOf(book);
  return isoDay(run.nextScheduledDate ?? '') > nextToPay(book, book.invoices[0]?.due ?? '').due;
}

export function turnOnAutopay(
  asking: Asking,
  { contractId, premium, invoices, schedules }: BookToChange,
  method: BookedMethod,
  receiptEmailAddress?: string,
) {
  const { paymentMethodId, lastFour } = method;
  tellOfHelp(asking, 'autopayStarted', lastFour ?? '');
  tellHolder(asking, method);
  const schedule: ScheduledPayment = {
    paymentScheduleId: `S-${contractId}-${Date.now()}`,
    contractId,
    paymentMethodId,
    amountToPay: premium.monthly,
    nextScheduledDate: writtenDay(invoices[0]?.due ?? ''),
    apoIndicator: 'Y',
    lastFour,
  };
  sendReceipts(asking, schedule, receiptEmailAddress);
  schedules.push(schedule);
}
