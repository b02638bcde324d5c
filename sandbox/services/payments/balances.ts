import {
  type AccountBalance,
  type Autopay,
  type PaymentMethodRecord,
  type PlanDetail,
  paymentOperations,
} from '../../../src/services/member/payments';
import { emailOf } from '../../account/books';
import { type Asking, answer, refuse } from '../../answering';
import { openPlan } from '../../members/openPlan';
import { type Book, bookFor, booksFor, mustMayPay, owedIn, shownOf, slashed } from '../../payments/books';
import { methodBehind } from '../../payments/processor';
import { autopayIn, turnOnAutopay } from '../../payments/schedules';

/** The word that tells the app what was done. */
export const confirm = (statusDescription: string) => ({ data: { systemStatus: { statusDescription } } });

function autopayOf(book: Book, asking: Asking): Autopay {
  const run = autopayIn(book);
  return run
    ? { receiptEmailAddress: emailOf(asking.member), ...run, enabled: 'Y' }
    : { enabled: 'N', apoIndicator: 'N' };
}

function planOf(book: Book, asking: Asking): PlanDetail {
  const { contractId, contract, premium, invoices } = book;
  const { planName } = contract;
  const owed = owedIn(book);
  return {
    contractId,
    planAmountDue: owed,
    invoiceAmtDue: invoices[0]?.amount,
    invoiceId: invoices[0]?.id,
    invoiceDueDt: owed ? slashed(invoices[0]?.due ?? '') : undefined,
    receiptEmailAddress: emailOf(asking.member),
    publishableKey: `pk_${contractId}`,
    accountConfigId: `A-${contractId.slice(1)}`,
    products: [{ productType: premium.product, planNm: planName, displayPlanName: planName }],
    policyEffDt: contract.effectiveDate,
    paymentType: premium.paymentType,
    platformType: premium.platformType,
    billAssocCode: premium.billAssocCode,
    paymentAllowedRulesList: ['CARD', 'BANK'],
    scheduledAPO: autopayOf(book, asking),
  };
}

function balanceOf(asking: Asking): AccountBalance {
  const books = booksFor(asking);
  const cents = books.reduce((sum, book) => sum + Math.round(owedIn(book) * 100), 0);
  return {
    cipId: openPlan(asking)?.contract.cipid,
    totalBalanceAmtDue: cents / 100,
    planDetails: books.map(book => planOf(book, asking)),
  };
}

const isSame = (one: PaymentMethodRecord, other: Partial<PaymentMethodRecord>) =>
  one.lastFour === other.lastFour && one.brand === other.brand && one.bankName === other.bankName;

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
    mustMayPay(call);
    const { contractId, paymentToken, priority } = call.request;
    const { methods } = bookFor(call, contractId);
    const method = methodBehind(paymentToken);
    if (!method) throw refuse(400, 'No such card or account');
    if (methods.some(other => isSame(other, method)))
      return { data: { message: 'PaymentMethod Already Exist', statusCode: '409', fixedRuleCode: 6015 } };
    const name = method.brand ?? method.bankName;
    const saved = {
      conduct: 'pays' as const,
      ...method,
      paymentMethodId: `pm_${contractId}_${Date.now()}`,
      paymentMethodDisplayName: `${name} - ${method.lastFour}`,
      paymentMethod: name,
      priority: Boolean(priority) || !methods.length,
    };
    if (saved.priority) for (const other of methods) other.priority = false;
    methods.push(saved);
    return { data: { ...shownOf(saved), priority: saved.priority } };
  },
  updatePaymentMethod: call => {
    mustMayPay(call);
    const { contractId, paymentMethodId, priority } = call.request;
    const { methods } = bookFor(call, contractId);
    if (!methods.some(method => method.paymentMethodId === paymentMethodId)) return confirm('not found');
    for (const method of methods)
      method.priority = method.paymentMethodId === paymentMethodId && Boolean(priority);
    return confirm('Updated');
  },
  deletePayments: call => {
    mustMayPay(call);
    const { contractId, paymentMethodId } = call.request;
    const { methods, schedules } = bookFor(call, contractId);
    const place = methods.findIndex(method => method.paymentMethodId === paymentMethodId);
    if (place < 0) return confirm('not found');
    if (schedules.some(schedule => schedule.paymentMethodId === paymentMethodId)) return confirm('in use');
    methods.splice(place, 1);
    return confirm('Canceled');
  },
  getApo: call => ({
    data: {
      planDetails: booksFor(call).map(book => ({
        ...planOf(book, call),
        scheduledAPO: {
          ...autopayOf(book, call),
          productPlan: book.contract.planName,
          isAPOSuspended: 'N',
        },
        suppressOneTimePayment: Boolean(book.premium.paysByAutopayOnly),
      })),
    },
  }),
  saveApo: call => {
    mustMayPay(call);
    const { contractId, paymentMethodId, email } = call.request;
    const book = bookFor(call, contractId);
    const method = book.methods.find(method => method.paymentMethodId === paymentMethodId);
    if (!method) return confirm('no method');
    if (autopayIn(book)) return confirm('exists');
    turnOnAutopay(book, method, email);
    return confirm('Created');
  },
});
