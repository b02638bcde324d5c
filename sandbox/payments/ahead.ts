import { addMonths } from 'date-fns/addMonths';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { type Book, owedIn, paidBeyond } from './books';
import { premiumIn } from './premiums';

const DAY = 'yyyy-MM-dd';

/** The day on which the premium is due so many months after the latest bill. */
const dueAfter = ({ invoices }: Book, months: number) => addMonths(parseISO(invoices[0]?.due ?? ''), months);

/**
 * The first month since that day of which something is left to pay. Months that were paid ahead were paid at the latest
 * bill's price: what a new year adds stays open.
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

const monthsIn = ({ premium }: Book, amount: number) => Math.floor(amount / premium.monthly + 0.001);

/** The months that a payment covers, where that is more than the bill. */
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
