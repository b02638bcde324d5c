import { paymentStop } from '../../src/member/payments/whatToPay';
import type { Autopay, AutopayPlan, PlanDetail } from '../../src/services/member/payments';
import { emailOf } from '../account/books';
import type { Asking } from '../answering';
import { writtenDay } from '../members/days';
import { contractOf, ownerOf } from '../members/openPlan';
import { type Book, booksFor, owedIn } from './books';
import { autopayIn, isResting, schedulesIn } from './schedules';

function autopayOf(book: Book, asking: Asking): Autopay {
  const run = autopayIn(book);
  return run
    ? { receiptEmailAddress: emailOf(ownerOf(asking)), ...run, enabled: 'Y' }
    : { enabled: 'N', apoIndicator: 'N' };
}

/** With these, the app pays into a plan's own account. */
export const accountIn = ({ contractId }: Book) => ({
  publishableKey: `pk_${contractId}`,
  accountConfigId: `A-${contractId.slice(1)}`,
});

function planOf(book: Book, asking: Asking): PlanDetail {
  const { contractId, contract, premium, invoices } = book;
  const { planName } = contract;
  const owed = owedIn(book);
  return {
    contractId,
    planAmountDue: owed,
    invoiceAmtDue: invoices[0]?.amount,
    invoiceId: invoices[0]?.id,
    invoiceDueDt: owed ? writtenDay(invoices[0]?.due ?? '') : undefined,
    receiptEmailAddress: emailOf(asking.member),
    ...accountIn(book),
    products: [{ productType: premium.product, planNm: planName, displayPlanName: planName }],
    policyEffDt: contract.effectiveDate,
    paymentType: premium.paymentType,
    platformType: premium.platformType,
    billAssocCode: premium.billAssocCode,
    paymentAllowedRulesList: ['CARD', 'BANK'],
    scheduledAPO: autopayOf(book, asking),
  };
}

/** What is due for each plan, for pages and the assistant. */
export const plansFor = (asking: Asking) => booksFor(asking).map(book => planOf(book, asking));

/** The same for the plan that is open. */
export const openPlanFor = (asking: Asking) =>
  plansFor(asking).find(({ contractId }) => contractId === contractOf(asking));

/** Payments that are scheduled for a later day. Autopay isn't one of them if the others pay the whole bill. */
export const schedulesFor = (asking: Asking) =>
  booksFor(asking)
    .flatMap(schedulesIn)
    .filter(({ amountToPay }) => amountToPay !== 0);

/** A plan's autopay settings. */
export function autopayPlanOf(book: Book, asking: Asking): AutopayPlan {
  return {
    ...planOf(book, asking),
    scheduledAPO: {
      ...autopayOf(book, asking),
      productPlan: book.contract.planName,
      isAPOSuspended: isResting(book) ? 'Y' : 'N',
    },
    suppressOneTimePayment: Boolean(book.premium.paysByAutopayOnly),
  };
}

/** Why a plan doesn't accept payments now, as the name of the text that explains it. */
export function stopFor(book: Book, asking: Asking) {
  const plan = autopayPlanOf(book, asking);
  return paymentStop(plan, plan);
}
