/** @jest-environment node */
import { memberOf } from '../members/accounts';
import { day, newYear, writtenDay } from '../members/days';
import { memoryOf } from '../memory';
import { monthsPaidWith, nextToPay } from './ahead';
import { booksFor } from './books';
import { isResting } from './schedules';

const december = `${day().slice(0, 4)}-12-13`;
/**
 * Puts another month and day into the date from `newYear(1)`: `02-13` gives February 13 of that
 * year.
 */
const next = (month: string) => newYear(1).replace('01-01', month);

/** A member who has paid December's bill of $100.00, and this much more. */
function paidAhead(amount: number) {
  const emil = memberOf('emil');
  const [book] = emil ? booksFor({ member: emil, memory: memoryOf(emil) }) : [];
  const [invoice] = book?.invoices ?? [];
  const [payment] = book?.payments ?? [];
  if (!book || !invoice || !payment) throw new Error('Emil has no bills');
  return {
    ...book,
    premium: { ...book.premium, monthly: 100, due: () => december },
    invoices: [{ ...invoice, amount: 100, due: december }],
    payments: [{ ...payment, invoiceId: invoice.id, amountPaid: 100 + amount }],
  };
}

// A month costs 104 here, and money paid ahead lowers only the 100 of the premium. With 200 ahead,
// January and February still cost 4 each, and March costs 104 again. With 130 ahead, January uses
// 100 and February the other 30: 104 − 30 = 74.
test.each([
  { ahead: 0, since: december, due: next('01-13'), amount: 104 },
  { ahead: 200, since: december, due: next('01-13'), amount: 4 },
  { ahead: 200, since: next('02-01'), due: next('02-13'), amount: 4 },
  { ahead: 200, since: next('03-01'), due: next('03-13'), amount: 104 },
  { ahead: 130, since: next('02-01'), due: next('02-13'), amount: 74 },
])('with $ahead paid ahead, the next months cost what is left: $amount', ({ ahead, since, ...left }) => {
  expect(nextToPay(paidAhead(ahead), since)).toEqual(left);
});

// The 100 paid ahead covers January, so the next 100 is for February, which may end on the 28th or
// 29th.
test('a payment names the months that it covers, after those that are paid already', () => {
  expect(monthsPaidWith(paidAhead(100), 100)).toMatchObject({
    billFromDt: next('02-01'),
    billThruDt: expect.stringMatching(/-02-2[89]$/),
  });
  // Here December is still unpaid, 100 − 100 = 0, so the payment goes to that bill and names no
  // later month.
  expect(monthsPaidWith(paidAhead(-100), 100)).toEqual({});
});

test('autopay rests for the month that it skips, also before that is billed', () => {
  const run = { paymentScheduleId: 'S', apoIndicator: 'Y' };
  const isRestingUntil = (date: string) =>
    isResting({ ...paidAhead(0), schedules: [{ ...run, nextScheduledDate: writtenDay(date) }] });
  // December is paid, so a run on January 13 skips nothing, while one on February 13 leaves out
  // January.
  expect([next('01-13'), next('02-13')].map(isRestingUntil)).toEqual([false, true]);
});
