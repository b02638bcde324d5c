import { type AccountBalance, paymentOperations } from '../../../src/services/member/payments';
import { oneAddress } from '../../account/books';
import { type Asking, answer, refuse } from '../../answering';
import { openPlan } from '../../members/openPlan';
import { booksFor, bookToChange, owedIn, shownOf } from '../../payments/books';
import { keepMethod } from '../../payments/methods';
import { autopayPlanOf, plansFor } from '../../payments/plans';
import { methodBehind } from '../../payments/processor';
import { autopayIn, turnOnAutopay } from '../../payments/schedules';
import { tellOwner } from '../../payments/tellOwner';

/** The app recognises this word as the confirmation of a change. */
export const confirm = (statusDescription: string) => ({ data: { systemStatus: { statusDescription } } });

function balanceOf(asking: Asking): AccountBalance {
  const books = booksFor(asking);
  const cents = books.reduce((sum, book) => sum + Math.round(owedIn(book) * 100), 0);
  return {
    cipId: openPlan(asking)?.contract.cipid,
    totalBalanceAmtDue: cents / 100,
    planDetails: plansFor(asking),
  };
}

answer(paymentOperations, {
  getAccountBalances: call => ({ data: balanceOf(call) }),
  getPaymentMethods: call => ({
    data: {
      PaymentMethodResponses: [
        Object.fromEntries(
          booksFor(call).map(({ contractId, methods }) => [
            contractId,
            methods.map(method => ({ ...shownOf(method), priority: method.priority })),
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
    const saved = keepMethod(call, book, method, priority);
    return {
      data: saved
        ? { ...shownOf(saved), priority: saved.priority }
        : { message: 'PaymentMethod Already Exist', statusCode: '409', fixedRuleCode: 6015 },
    };
  },
  updatePaymentMethod: call => {
    const { contractId, paymentMethodId, priority } = call.request;
    const { methods } = bookToChange(call, contractId);
    if (!methods.some(method => method.paymentMethodId === paymentMethodId)) return confirm('not found');
    for (const method of methods)
      method.priority = method.paymentMethodId === paymentMethodId && Boolean(priority);
    return confirm('Updated');
  },
  deletePayments: call => {
    const { contractId, paymentMethodId } = call.request;
    const { methods, schedules } = bookToChange(call, contractId);
    const place = methods.findIndex(method => method.paymentMethodId === paymentMethodId);
    if (place < 0) return confirm('not found');
    if (schedules.some(schedule => schedule.paymentMethodId === paymentMethodId)) return confirm('in use');
    methods.splice(place, 1);
    tellOwner(call, 'methodRemoved');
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
    if (email) oneAddress(email);
    const method = book.methods.find(method => method.paymentMethodId === paymentMethodId);
    if (!method) return confirm('no method');
    if (autopayIn(book)) return confirm('exists');
    turnOnAutopay(call, book, method, email);
    return confirm('Created');
  },
});
