import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import type { ScheduledPayment } from '../../src/services/member/paymentHistory';
import { day, isoDay, writtenDay } from '../members/days';
import { type Book, type BookedMethod, owedIn } from './books';
import { premiumIn } from './premiums';

const DAY = 'MM/dd/yyyy';

export const monthAfter = (date = '') => format(addMonths(parse(date, DAY, new Date()), 1), DAY);

/** Autopay takes what is left of the latest bill. One that is paid or overdue it leaves out. */
function nextRun(book: Book, run: ScheduledPayment): ScheduledPayment {
  const due = book.invoices[0]?.due ?? '';
  const isForBill = run.nextScheduledDate === writtenDay(due);
  const owed = owedIn(book);
  if (isForBill && owed && due >= day()) return { ...run, amountToPay: owed };
  const nextScheduledDate = isForBill ? monthAfter(writtenDay(due)) : run.nextScheduledDate;
  return { ...run, nextScheduledDate, amountToPay: premiumIn(book.premium, isoDay(nextScheduledDate ?? '')) };
}

/** What will be paid on a later day, as it stands now. */
export const schedulesIn = (book: Book): ScheduledPayment[] =>
  book.schedules.map(schedule => (schedule.apoIndicator === 'Y' ? nextRun(book, schedule) : schedule));

export const autopayIn = (book: Book) => schedulesIn(book).find(({ apoIndicator }) => apoIndicator === 'Y');

/** Autopay, where it sees to the latest bill: the one that the member skipped is theirs to pay. */
export const collectorOf = (book: Book) => {
  const run = autopayIn(book);
  return run?.nextScheduledDate === writtenDay(book.invoices[0]?.due ?? '') ? run : undefined;
};

export function turnOnAutopay(
  { contractId, premium, invoices, schedules }: Book,
  { paymentMethodId, lastFour }: BookedMethod,
  receiptEmailAddress?: string,
) {
  schedules.push({
    paymentScheduleId: `S-${contractId}-${Date.now()}`,
    contractId,
    paymentMethodId,
    amountToPay: premium.monthly,
    nextScheduledDate: writtenDay(invoices[0]?.due ?? ''),
    apoIndicator: 'Y',
    lastFour,
    receiptEmailAddress,
  });
}
