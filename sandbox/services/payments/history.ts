/*
 * Shows past payments, bills and scheduled payments, and cancels or changes what is scheduled.
 * Requests that only read use bookFor or booksFor; those that change something use bookToChange
 * and edit the schedules of that book in place. Autopay and one-time payments are in the same list
 * and are told apart by apoIndicator, "Y" or "N". Most of the rules are in updateScheduledPayment,
 * which does all its checks before it touches the schedule and sends its messages afterwards.
 */
import { paymentHistoryOperations } from '../../../src/services/member/paymentHistory';
import { paymentScheduleOperations } from '../../../src/services/older/payments';
import { answer, refuse } from '../../answering';
import { day, isoDay } from '../../members/days';
import { languageOf, openDelegation, ownerOf } from '../../members/openPlan';
import { leftForYear } from '../../payments/ahead';
import { bookFor, booksFor, bookToChange, counts, methodIn } from '../../payments/books';
import { checkOrder, countRefusals } from '../../payments/capture';
import {
  isOthersAccount,
  isOwners,
  methodsFor,
  receiptsTo,
  sendReceipts,
  tellHolder,
} from '../../payments/helpers';
import { invoicePdf } from '../../payments/invoicePdf';
import { schedulesFor } from '../../payments/plans';
import { autopayIn, monthAfter } from '../../payments/schedules';
import { sendWarning } from '../../post/news';
import { tellOfHelp } from '../../post/tellOfHelp';
import { dollars } from '../../writing';
import { confirm } from './balances';

answer(paymentHistoryOperations, {
  // Payments that don't count yet are copied without their billing period, so the stored payment
  // keeps it for later.
  paymentHistory: call => ({
    data: {
      paymentTransactionHistory: booksFor(call).flatMap(({ payments }) =>
        // No month is paid ahead before the money has arrived.
        payments.map(payment =>
          counts(payment) ? payment : { ...payment, billFromDt: undefined, billThruDt: undefined },
        ),
      ),
    },
  }),
  paymentScheduleList: call => ({
    data: { scheduledPayments: schedulesFor(call) },
  }),
  deletePaymentSchedule: call => {
    const { contractId, paymentScheduleId } = call.request;
    const { schedules } = bookToChange(call, contractId);
    const place = schedules.findIndex(schedule => schedule.paymentScheduleId === paymentScheduleId);
    // Without this check splice would get -1 and cancel the last payment in the list.
    if (place < 0) throw refuse(404, 'No such payment');
    const [canceled] = schedules.splice(place, 1);
    // Taking out the autopay schedule is how autopay is turned off, so the news for the owner
    // differs.
    tellOfHelp(call, canceled?.apoIndicator === 'Y' ? 'autopayEnded' : 'paymentCanceled');
    return confirm('Canceled');
  },
  invoiceHistory: call => ({
    data: {
      invoiceDetails: booksFor(call).flatMap(({ invoices, contractId, contract, premium }) =>
        invoices.map(({ id, amount, created, from, thru }) => ({
          invoiceId: id,
          contractId,
          productType: premium.product,
          products: [{ planNm: contract.planName }],
          contractStatus: 'ACTIVE',
          invoiceCreatedDt: created,
          billFromDt: from,
          billThruDt: thru,
          amount,
          platformType: premium.platformType,
        })),
      ),
    },
  }),
  invoicePdf: call => {
    const { contractId, invoiceId } = call.request;
    // Reading a bill needs no right to change the book, hence bookFor.
    const pdf = invoicePdf(bookFor(call, contractId), invoiceId, languageOf(call));
    if (!pdf) throw refuse(404, 'No such bill');
    return { data: { pdfBytes: pdf.toString('base64') } };
  },
});

/** Changes to autopay and to scheduled payments use the same address. */
answer(paymentScheduleOperations, {
  updateScheduledPayment: call => {
    const { paymentScheduleId, contractId, paymentMethodId, receiptEmailAddress, ...rest } = call.request;
    const book = bookToChange(call, contractId);
    const schedule = book.schedules.find(schedule => schedule.paymentScheduleId === paymentScheduleId);
    if (!schedule) throw refuse(404, 'No such payment');
    // If the request names no method, the one already on the schedule is looked up.
    const method = methodIn(methodsFor(call, book), paymentMethodId || schedule.paymentMethodId, call.member);
    // The card may have been removed on another device. The payment can still keep it, unless it is somebody else's.
    const isOther = paymentMethodId && paymentMethodId !== schedule.paymentMethodId;
    // Skipping applies to autopay alone. The "in" test is needed because not every form of this
    // request has the field.
    const isSkipped = schedule.apoIndicator === 'Y' && 'suspendAPO' in rest && rest.suspendAPO === 'Y';
    // A missing method is refused in two cases: the request asks for a different one, or the
    // schedule's own is still in the book but this member can't use it. If it is gone from the
    // book, the payment goes on with what the schedule remembers.
    if (!method && !isSkipped && (isOther || methodIn(book.methods, schedule.paymentMethodId)))
      throw refuse(400, 'No such card or account');
    // Whatever the request leaves out stays as it was. checkOrder runs only if an amount or a date
    // was sent, so a mere change of card doesn't test the old date again.
    const order = {
      amountToPay: Number(rest.amountToPay ?? schedule.amountToPay),
      nextScheduledDate: rest.nextScheduledDate ?? schedule.nextScheduledDate,
    };
    // Autopay itself may only continue in more than a year, after months that were paid in advance.
    if ((rest.amountToPay ?? rest.nextScheduledDate) !== undefined) checkOrder(order);
    // The schedule itself is passed along with the book, as it is the one being replaced.
    if (schedule.apoIndicator === 'N' && order.amountToPay > leftForYear(book, schedule))
      throw refuse(400, 'More than the next twelve months cost');
    // A one-time payment moved to today or earlier is treated as paid now, which brings the count
    // of refusals and perhaps a warning to the owner.
    const isPaidNow = schedule.apoIndicator === 'N' && isoDay(order.nextScheduledDate ?? '') <= day();
    if (isPaidNow) countRefusals(call.member, method);
    // A skipped autopay moves on by one month from its current date, whatever date the request
    // gave.
    if (isSkipped) order.nextScheduledDate = monthAfter(autopayIn(book)?.nextScheduledDate);
    // A function, because it is read twice: before the schedule changes and after. A later day the
    // second time means that autopay was paused.
    const nextDay = () => isoDay((schedule.apoIndicator === 'Y' && autopayIn(book)?.nextScheduledDate) || '');
    // Must stay above Object.assign, which overwrites the date that this reads.
    const before = nextDay();
    // The page on which a payment is skipped shows no address, and may still have one that was changed on another device.
    const [first, second] = isSkipped
      ? [schedule.receiptEmailAddress, receiptEmailAddress]
      : [receiptEmailAddress, schedule.receiptEmailAddress];
    const address = receiptsTo(first ?? second);
    // Changes the object in the book itself. Without a method, or when skipping, the spread adds
    // nothing and the schedule keeps its method, last four digits and isAwaited.
    Object.assign(schedule, {
      ...order,
      ...(method &&
        !isSkipped && {
          paymentMethodId: method.paymentMethodId,
          lastFour: method.lastFour,
          isAwaited: isOthersAccount(call.member, ownerOf(call), book, method),
        }),
    });
    sendReceipts(call, schedule, address);
    if (method && !isSkipped) tellHolder(call, method);
    // If a helper pays today with the owner's own method, the owner gets a warning with the name
    // and the amount in place of the usual news.
    if (isPaidNow && openDelegation(call) && method && isOwners(book, method))
      sendWarning(ownerOf(call), 'paidWithYours', [
        `${call.member.firstName} Sample`,
        dollars(order.amountToPay),
      ]);
    else tellOfHelp(call, nextDay() > before ? 'autopayPaused' : 'paymentChanged');
    return confirm('Updated');
  },
});
