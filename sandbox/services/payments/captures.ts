/*
 * Takes payments and what surrounds them: the key for a new payment, the check for duplicates,
 * receipts, and the note that recommends autopay. Both kinds of payment end in capture, while
 * compare and sendReceipts look into the books for payments and schedules that already exist. The
 * duplicate check and the receipts read a list from the request body, so one call can concern
 * several contracts. Receipts by email and by text share one path and differ in how they check the
 * destination.
 */
import {
  captureOperations,
  type DuplicateCheckItem,
  type EmailReceipt,
  type PaymentNote,
  type TextReceipt,
} from '../../../src/services/member/paymentCapture';
import type { Language } from '../../../src/services/member/session';
import { emailOf, isReachedAt, isSameEmail, oneAddress } from '../../account/books';
import { countFor } from '../../account/rights';
import { type Asking, answer, type Call, refuse } from '../../answering';
import { languageOf, ownerOf } from '../../members/openPlan';
import { bookFor, booksFor, counts, mayPay, mustMayPay, owedIn } from '../../payments/books';
import { capture, newKey } from '../../payments/capture';
import { autopayIn, collectorOf } from '../../payments/schedules';

/** Compares a payment with earlier ones for the same bill, and with scheduled ones for the same contract. */
function compare(asking: Asking, item: DuplicateCheckItem) {
  const book = bookFor(asking, item.contractId);
  const { payments, schedules } = book;
  // One-time payments only. Autopay is reported separately through collectorOf.
  const planned = schedules.filter(({ apoIndicator }) => apoIndicator === 'N');
  // A failed payment doesn't stand in the way of another attempt.
  const sameBill = payments.filter(
    ({ invoiceId, status }) => invoiceId === item.invoiceId && status !== 'FAILED',
  );
  // Helpers mustn't pay twice while their bank is still sending the money.
  const underWay = sameBill.filter(payment => !payment.isGift && !counts(payment));
  // Payments under way are held against what is still owed. If 50 is owed and 20 and 30 are under
  // way, the bill is as good as paid; with 20 alone it isn't, and another payment is no duplicate.
  const isPaid = owedIn(book) <= underWay.reduce((sum, { amountPaid }) => sum + amountPaid, 0);
  return {
    duplicate: isPaid && sameBill.some(payment => counts(payment) || !payment.isGift),
    autopayDuplicate: collectorOf(book) !== undefined,
    sameDate: planned.some(({ nextScheduledDate }) => nextScheduledDate === item.paymentDate),
    sameMethod: planned.some(({ lastFour }) => lastFour === item.lastFour),
    sameAmount: planned.some(({ amountToPay }) => amountToPay === item.billAmount),
  };
}

/** For members who pay each bill themselves. */
const NOTES: Readonly<Record<Language, PaymentNote>> = {
  en: {
    title: 'Never miss a premium',
    description: 'With <b>autopay</b> we collect it on its due date. You can stop it at any time.',
  },
  es: {
    title: 'No se olvide de ninguna prima',
    description:
      'Con el <b>pago automático</b> la cobramos el día en que vence. Puede detenerlo cuando quiera.',
  },
};

/** Confirmation numbers count up, so they alone mustn't be enough to get somebody's receipt. */
const sendReceipts =
  <Receipt extends EmailReceipt | TextReceipt>(checkPlace: (receipt: Receipt, asking: Asking) => void) =>
  async (call: Call) => {
    mustMayPay(call);
    const receipts: Receipt[] = await call.context.req.json();
    // Receipts are checked in turn, and the first bad one refuses the whole request. Those before
    // it have been counted by then.
    for (const receipt of receipts) {
      const { payments, schedules } = bookFor(call, receipt.contractId);
      // A scheduled payment has a confirmation number too, so both lists are searched.
      const numbers = [...payments, ...schedules].map(({ confirmationNumber }) => confirmationNumber);
      if (receipt.confirmationNumber && !numbers.includes(receipt.confirmationNumber))
        throw refuse(404, 'No such payment');
      checkPlace(receipt, call);
    }
    return { data: {} };
  };

answer(captureOperations, {
  getIdempotentKey: call => ({ data: { idempotencyKey: newKey(call) } }),
  checkDuplicatePayment: async call => {
    const items: DuplicateCheckItem[] = await call.context.req.json();
    const alike = items.map(item => compare(call, item));
    // The app gets one result for all items. A duplicate anywhere in the list wins; otherwise the
    // first item speaks for the rest, and an empty list gives an empty object.
    return { data: alike.find(({ duplicate }) => duplicate) ?? alike[0] ?? {} };
  },
  getQuickPayConfirmation: call => capture(call, call.request.quickPayData),
  getPayInAdvanceConfirmation: call => capture(call, call.request.payAdvData),
  sendEmail: sendReceipts<EmailReceipt>(({ toEmailAddress }, asking) => {
    // An address that belongs to the member or the plan's owner is free. Any other one counts
    // towards the limit on receipts.
    const address = oneAddress(toEmailAddress);
    if (![asking.member, ownerOf(asking)].some(person => isSameEmail(emailOf(person), address)))
      countFor(asking, 'receipts');
  }),
  sendSms: sendReceipts<TextReceipt>(({ receiverPhoneNumber }, asking) => {
    // Stricter than for email: an unknown number is refused outright, and even a known one is
    // counted.
    if (![asking.member, ownerOf(asking)].some(person => isReachedAt(person, receiverPhoneNumber)))
      throw refuse(400, 'The plan doesn’t know this number');
    // Nobody has confirmed that a home number is theirs.
    countFor(asking, 'receipts');
  }),
  // Consent isn't recorded here. The call succeeds if the member may pay.
  postOneTimePaymentConsent: call => {
    mustMayPay(call);
    return {};
  },
  postPaymentsPZNContent: call => {
    // One contract with an amount due and no autopay is enough for the note to appear.
    const isForMember = mayPay(call) && booksFor(call).some(book => owedIn(book) && !autopayIn(book));
    return { data: isForMember ? [NOTES[languageOf(call)]] : [] };
  },
});
