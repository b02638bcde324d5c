import { addMonths } from 'date-fns/addMonths';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { mostToPay, plannedFor, totalPlanned } from '../../src/member/payments/whatToPay';
import type { ScheduledPayment } from '../../src/services/member/paymentHistory';
import type { Asking } from '../answering';
import type { DemoMember } from '../members/members';
import { type Book, owedIn, paidBeyond } from './books';
import { premiumIn } from './premiums';

const DAY = 'yyyy-MM-dd';

/** The due date of the premium this many months after the latest bill. */
const dueAfter = ({ invoices }: Book, months: number) => addMonths(parseISO(invoices[0]?.due ?? ''), months);

/**
 * The first month since that day with something left to pay. Months that were paid in advance were paid at the price of
 * the latest bill, so an increase in the new year is still due.
 */
export function nextToPay(book: Book, since: string) {
  const { premium } = book;
  for (let [months, beyond] = [1, paidBeyond(book)]; ; months += 1, beyond -= premium.monthly) {
    const due = format(dueAfter(book, months), DAY);
    const paid = Math.min(Math.max(beyond, 0), premium.monthly);
    const amount = Math.round((premiumIn(premium, due) - paid) * 100) / 100;
    if (due >= since && amount > 0) return { due, amount };
  }
}

/** What can still be paid, apart from what is already paid ahead or scheduled. What is due always can. */
export function leftForYear(book: Book, changed?: ScheduledPayment) {
  const { contractId, invoices, schedules } = book;
  const planned = plannedFor(schedules, [book]).filter(schedule => schedule !== changed);
  const owed = owedIn(book);
  const most = mostToPay({ contractId, planAmountDue: owed, invoiceAmtDue: invoices[0]?.amount });
  return Math.max(owed, Math.round((most - paidBeyond(book) - totalPlanned(planned)) * 100) / 100);
}

/** The amount on somebody else's bill, which mustn't tell what is due. */
const MOST_FOR_OTHERS = 5000;

/** The most that this person may pay at once. */
export const mostFrom = (payer: DemoMember, { member }: Asking, book: Book) =>
  payer === member ? leftForYear(book) : MOST_FOR_OTHERS;

const monthsIn = ({ premium }: Book, amount: number) => Math.floor(amount / premium.monthly + 0.001);

/** The months that a payment covers, if it is more than the bill. */
export function monthsPaidWith(book: Book, amount: number) {
  const [owed, beyond] = [owedIn(book), paidBeyond(book)];
  const [before, after] = [monthsIn(book, beyond), monthsIn(book, beyond + amount - owed)];
  return after > before
    ? {
        billFromDt: format(dueAfter(book, owed ? 0 : before + 1), 'yyyy-MM-01'),
        billThruDt: format(endOfMonth(dueAfter(book, after)), DAY),
      }
    : {};
}
