/*
 * Checks how the older payment forms word their receipts and how payments in advance are put
 * together. The first test builds receipts from one fixed payment; the others call the pay-ahead
 * rules on small plans from `plan`, which share a monthly price of 100.10. Where the present day
 * matters, it is passed in, so those results don't change with the calendar.
 */
import type { OrderSource } from './order';
import { hasNothingDue, linesAhead, monthsAhead, plansToPayAhead, reachesNextYear } from './payAhead';
import { emailReceipts, textReceipts } from './receiptLetters';

const paid = {
  contractId: 'C',
  confirmationNumber: 'CV1',
  amountPaid: 85.3,
  paymentAmount: '$85.30',
  productType: 'Dental',
  planNm: 'Sample',
  invoiceId: 'I-1',
};

// The same payment is told differently by each form. Only "today" uses the bare number 85.3 and
// the plan's own type, and its letter is the scheduled one although the payment has no date.
test.each<[OrderSource, object, string | undefined]>([
  [
    'today',
    { billAmount: '$85.3', planType: 'Dental', planNm: 'Sample', invoiceId: 'I-1' },
    'scheduled_payment_confirmation',
  ],
  ['quickPay', { billAmount: '$85.30', planType: 'Health' }, 'payment_confirmation'],
  ['advance', { billAmount: '$85.30', planType: 'Health' }, undefined],
])('the receipt of a payment from the form %s', (source, told, templateID) => {
  // `contractId` is taken out because the comparison below leaves it aside. The default `{}` turns
  // an empty result into a failed comparison instead of a thrown error.
  const [{ contractId, ...text } = {}] = textReceipts([paid], '(555) 555-0101', source);
  expect(text).toEqual({
    confirmationNumber: 'CV1',
    last4AccountNumber: '',
    paymentType: '',
    receiverPhoneNumber: '5555550101',
    ...told,
  });
  expect(emailReceipts([paid], 'a@b.co', source)[0]?.templateID).toBe(templateID);
});

/**
 * Without a second argument the amount due is unknown, which is not the same as 0.
 */
const plan = (contractId: string, planAmountDue?: number) => ({
  contractId,
  invoiceAmtDue: 100.1,
  planAmountDue,
});
const card = { paymentMethodId: 'pm_1' };

test('only plans that are on and complete are paid ahead, in the order of the plans', () => {
  const plans = [plan('A', 5), plan('B'), plan('C', 0), plan('D', 5)];
  const complete = { isOn: true, months: 3, methodId: 'pm_1' };
  // The keys are in another order than the plans, B is switched off and D lacks a method, so only
  // A and C remain.
  const choices = { C: complete, A: complete, B: { ...complete, isOn: false }, D: { isOn: true, months: 3 } };
  const ahead = { plans, choices, methodsFor: () => [card], periodText: '{months} Month(s) Advance' };
  const lines = linesAhead(ahead);
  // Three months cost round(100.1 × 100 × 3) / 100 = 300.3, whatever is due now.
  expect(lines.map(({ plan, amount, period }) => [plan.contractId, amount, period])).toEqual([
    ['A', 300.3, '3 Month(s) Advance'],
    ['C', 300.3, '3 Month(s) Advance'],
  ]);
  // C has 0 due, so the full list gives true. A alone owes 5, and B's unknown amount doesn't count
  // as nothing due.
  expect([
    hasNothingDue(lines),
    hasNothingDue(lines.slice(0, 1)),
    hasNothingDue([{ plan: plan('B') }]),
  ]).toEqual([true, false, false]);
  // One method for all also completes D, which makes three lines. B stays out because it is off.
  const forAll = { paymentMethodId: 'tok_1' };
  expect(linesAhead({ ...ahead, forAll }).map(({ method }) => method)).toEqual([forAll, forAll, forAll]);
});

test('what an employer or a pension pays, or what has no price, is not paid ahead', () => {
  const plans = [
    plan('A', 5),
    { ...plan('B', 5), billAssocCode: '7' },
    { ...plan('C', 5), paymentType: 'SSA' },
    { ...plan('D', 5), invoiceAmtDue: 0 },
  ];
  expect(plansToPayAhead(plans).map(({ contractId }) => contractId)).toEqual(['A']);
});

// With December 25, 2026 as now, a December bill and two months end in January 2027. With nothing
// owed, counting starts a month from now, so a single month already crosses the year.
test.each([
  ['an open bill of December', '12/13/2026', 1, false],
  ['an open bill of December', '12/13/2026', 2, true],
  ['a bill that is due with the new year', '01/01/2027', 1, true],
  ['nothing to pay in December', undefined, 1, true],
  ['nothing chosen yet', undefined, 0, false],
])(
  'next year’s price can change what is paid ahead with %s (%s, months: %s): %s',
  (_what, due, months, isSo) =>
    expect(
      reachesNextYear({ ...plan('A', due ? 5 : 0), invoiceDueDt: due }, months, new Date(2026, 11, 25)),
    ).toBe(isSo),
);

const january = { contractId: 'A', billFromDt: '2027-01-01', billThruDt: '2027-01-31' };
const february = { contractId: 'A', billFromDt: '2027-02-01', billThruDt: '2027-02-28' };
const march = { billFromDt: '2027-03-01', billThruDt: '2027-03-31' };

// An unpaid January bill starts the period itself: January 1 to February 28. Once it is paid, the
// period starts on February 1, and a payment for February moves it to March 1 through April 30. A
// due of 200.2 exceeds one invoice of 100.1, so no period is given.
test.each([
  ['an unpaid bill', 100.1, [january], [], { ...february, billFromDt: january.billFromDt }],
  ['a paid bill', 0, [january], [], { ...march, billFromDt: february.billFromDt }],
  ['a month paid ahead', 0, [january], [february], { ...march, billThruDt: '2027-04-30' }],
  ['two unpaid bills', 200.2, [january], [], {}],
  ['another plan’s bill', 0, [{ ...january, contractId: 'B' }], [], {}],
  ['no bills', 0, [], [february], {}],
])('with %s, two months ahead are the next ones', (_what, due, bills, payments, expected) => {
  // Only the two dates are picked, because the expected objects may carry a `contractId` from the
  // bills they were spread from.
  const { billFromDt, billThruDt } = expected as Partial<typeof january>;
  expect(monthsAhead(plan('A', due), 2, bills, payments)).toEqual(
    billFromDt ? { billFromDt, billThruDt } : {},
  );
});
