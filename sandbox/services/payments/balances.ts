/*
 * Answers requests about balances, saved payment methods and autopay. Reading goes through
 * booksFor, which covers several contracts, while each change first gets its one book from
 * bookToChange and then alters that book in place. A change that can't be made is mostly reported
 * as a word inside an ordinary reply, built by confirm, rather than as a refusal. Changes to
 * existing methods also call tellOfHelp once they are done.
 */
import { type AccountBalance, paymentOperations } from '../../../src/services/member/payments';
import { type Asking, answer, refuse } from '../../answering';
import { openPlan } from '../../members/openPlan';
import { booksFor, bookToChange, owedIn, shownOf } from '../../payments/books';
import { methodsFor, receiptsTo } from '../../payments/helpers';
import { keepMethod } from '../../payments/methods';
import { autopayPlanOf, plansFor } from '../../payments/plans';
import { methodBehind } from '../../payments/processor';
import { autopayIn, turnOnAutopay } from '../../payments/schedules';
import { tellOfHelp } from '../../post/tellOfHelp';

/** The app recognises this word as the confirmation of a change. */
export const confirm = (statusDescription: string) => ({ data: { systemStatus: { statusDescription } } });

function balanceOf(asking: Asking): AccountBalance {
  const books = booksFor(asking);
  // Adds whole cents, because sums of fractions drift: 0.1 + 0.2 gives 0.30000000000000004, but 10
  // + 20 cents give exactly 0.3.
  const cents = books.reduce((sum, book) => sum + Math.round(owedIn(book) * 100), 0);
  return {
    cipId: openPlan(asking)?.contract.cipid,
    totalBalanceAmtDue: cents / 100,
    planDetails: plansFor(asking),
  };
}

answer(paymentOperations, {
  getAccountBalances: call => ({ data: balanceOf(call) }),
  // The reply is a list with a single object, whose keys are contract ids and whose values are the
  // methods of that contract.
  getPaymentMethods: call => ({
    data: {
      PaymentMethodResponses: [
        Object.fromEntries(
          booksFor(call).map(book => [
            book.contractId,
            methodsFor(call, book).map(method => ({ ...shownOf(method), priority: method.priority })),
          ]),
        ),
      ],
    },
  }),
  savePaymentMethod: call => {
    const { contractId, paymentToken, priority } = call.request;
    const book = bookToChange(call, contractId);
    const method = methodBehind(paymentToken, call.member);
    if (!method) throw refuse(400, 'No such card or account');
    // keepMethod gives nothing back if the method wasn't added. The 409 then stands in the body of
    // a normal reply.
    const saved = keepMethod(call, book, method, priority);
    return {
      data: saved
        ? { ...shownOf(saved), priority: saved.priority }
        : { message: 'PaymentMethod Already Exist', statusCode: '409', fixedRuleCode: 6015 },
    };
  },
  updatePaymentMethod: call => {
    const { contractId, paymentMethodId, priority } = call.request;
    const book = bookToChange(call, contractId);
    if (!methodsFor(call, book).some(method => method.paymentMethodId === paymentMethodId))
      return confirm('not found');
    // Goes through all methods of the book, so that at most one stays preferred. Without a
    // priority in the request, none is.
    for (const method of book.methods)
      method.priority = method.paymentMethodId === paymentMethodId && Boolean(priority);
    tellOfHelp(call, 'methodPreferred');
    return confirm('Updated');
  },
  deletePayments: call => {
    const { contractId, paymentMethodId } = call.request;
    const book = bookToChange(call, contractId);
    const removed = methodsFor(call, book).find(method => method.paymentMethodId === paymentMethodId);
    if (!removed) return confirm('not found');
    // A schedule refers to its method by id, so a method must stay as long as a schedule uses it.
    if (book.schedules.some(schedule => schedule.paymentMethodId === paymentMethodId))
      return confirm('in use');
    // This relies on methodsFor handing out the book's own objects. indexOf would give -1 for a
    // copy, and splice would then remove the last method.
    book.methods.splice(book.methods.indexOf(removed), 1);
    tellOfHelp(call, 'methodRemoved');
    return confirm('Canceled');
  },
  getApo: call => ({
    data: {
      planDetails: booksFor(call).map(book => autopayPlanOf(book, call)),
    },
  }),
  saveApo: call => {
    const { contractId, paymentMethodId, email } = call.request;
    const book = bookToChange(call, contractId);
    const address = receiptsTo(email);
    const method = methodsFor(call, book).find(method => method.paymentMethodId === paymentMethodId);
    if (!method) return confirm('no method');
    // A book has one autopay at a time. To change it, the app updates the schedule instead.
    if (autopayIn(book)) return confirm('exists');
    turnOnAutopay(call, book, method, address);
    return confirm('Created');
  },
});
