/*
 * Exercises the rules of the payments feature together: texts, plans, payment methods, forms,
 * receipts, confirmations and autopay. Most tests are tables in which a row changes a valid
 * starting value, such as `filled`, `card` or `account`, and names the errors that must follow.
 * Expected messages come from the English texts, so rewording them there changes both sides,
 * except where a row spells the sentence out. Rules that depend on the present day get `noon` or a
 * date far in the future.
 */
import { checkForm } from '@/components/form/checkForm';
import { readBalance, sortPlanDetails } from '@/member/payments/premiums';
import { payments as texts } from '../../../../sandbox/texts/en/payments';
import { autopayRequest } from '../autopay/autopayRequest';
import { payment } from '../state';
import { confirmationOf, isPlanned, purchaseEvent } from './confirmation';
import { tellsWhatIsDue } from './due';
import { type BankForm, bankChecks, type CardForm, cardChecks } from './methodForm';
import { buildMethodName, methodChoices } from './methods';
import { quickPayProblem } from './oneTimePayments';
import { today } from './order';
import { amountOf, datesOf, type PaymentForm, paymentChecks } from './paymentForm';
import { firstDay, newLine, validatePayments } from './paymentLines';
import { emailReceipts, oneTimeConsent, textReceipts } from './receiptLetters';
import { sortApplications } from './sortApplications';
import { filterAccordionContent, replaceDynamicValues } from './texts';

// Names match regardless of case, and a placeholder without a value stays. In the second row, "$&"
// must not act as a replacement pattern, and the inserted "{date}" must not be filled in turn
// although a value for it exists.
test.each([
  ['Pay {AMOUNT} by {date}', { amount: '$1,250.00', other: 1 }, 'Pay $1,250.00 by {date}'],
  ['Pay {amount}', { amount: '$& {date}', date: 'never' }, 'Pay $& {date}'],
  ['Pay {amount}', undefined, 'Pay {amount}'],
])('fills %j with %j', (text, values, filled) => {
  expect(replaceDynamicValues(text, values)).toBe(filled);
});

test('puts questions and answers into pairs', () => {
  // Header and content belong together by their number, in spite of the underscore in one key. A
  // question without an answer is kept, and other keys are ignored.
  const section = { accordionHeader1: 'Q1', accordionContent_1: 'A1', title: 'T', accordionHeader2: 'Q2' };
  expect(filterAccordionContent(section)).toEqual([{ header: 'Q1', content: 'A1' }, { header: 'Q2' }]);
});

const plan = (productType: string, policyEffDt: string) => ({
  contractId: `${productType} ${policyEffDt}`,
  products: [{ productType }],
  policyEffDt,
});

test('orders plans, and survives what real back ends send', () => {
  // Types are given in mixed case on purpose. The two health plans must be ordered by date:
  // compared as text, "01/01/2026" would come before "06/01/2025". The medical plan doesn't appear
  // in the result.
  const plans = [
    plan('VISION', '2020'),
    plan('dental', '2020'),
    plan('Health', '01/01/2026'),
    plan('medical', '1'),
    plan('health', '06/01/2025'),
  ];
  expect(sortPlanDetails(plans).map(({ contractId }) => contractId)).toEqual([
    'health 06/01/2025',
    'Health 01/01/2026',
    'dental 2020',
    'VISION 2020',
  ]);
  // The cast to `never` lets malformed answers past the type check. Missing plans become an empty
  // list and the total becomes a number, while an answer without any data gives null.
  const read = (data: unknown) => readBalance({ ok: true, data: data as never });
  expect(read({ data: { planDetails: null, totalBalanceAmtDue: '1,250.50' } })).toEqual({
    planDetails: [],
    totalBalanceAmtDue: 1250.5,
  });
  expect([read(null), read({ data: null })]).toEqual([null, null]);
});

// The bank's capitals are softened to "Harbor Bank". The comparison is exact, so the space after
// "Check" is part of the expected name.
test.each([
  [{ fundingType: 'credit', brand: 'Visa', lastFour: '1111' }, 'Credit - Visa ending in 1111'],
  [{ bankName: 'HARBOR BANK', lastFour: '6789' }, 'Bank account - Harbor Bank ending in 6789'],
  [{ brand: 'Visa', lastFour: '1111', expirationDt: '09/29' }, 'Visa ending in 1111 | Expires 09/29'],
  [{ paymentMethod: 'Check' }, 'Check '],
  [null, ''],
])('names %j', (method, name) => {
  expect(buildMethodName(method, texts, { appendExpirationDate: true })).toBe(name);
});

const method = (paymentMethodId: string, priority = false) => ({ paymentMethodId, priority });

// The rows show the precedence: an earlier choice wins over a new card, a new card over the
// scheduled method, and that over the preferred one. A scheduled method that is no longer saved is
// passed over.
test.each([
  ['the last preferred one', {}, 'c'],
  ['what pays already', { scheduledId: 'a' }, 'a'],
  ['the preferred one when that is gone', { scheduledId: 'gone' }, 'c'],
  ['the new card', { scheduledId: 'a', oneTime: [method('tok_1')] }, 'tok_1'],
  ['what was chosen before', { chosenId: 'b', oneTime: [method('tok_1')] }, 'b'],
])('a form starts with %s', (_which, given, id) => {
  // Two methods are preferred, so that the first row can tell the last of them from the first.
  const saved = [method('a'), method('b', true), method('c', true)];
  expect(methodChoices({ saved, ...given }).chosen?.paymentMethodId).toBe(id);
});

/**
 * May 10, 2025, as months count from 0. Midday makes a bill due on this very day lie in the past
 * already.
 */
const noon = new Date(2025, 4, 10, 12);

// An open bill sets the last date itself. Otherwise it is 90 days after May 10, which is August 8.
// Only the scheduling form starts on the due date.
test.each([
  ['2025-05-20', 'makeaPayment', '05/10/2025', '05/20/2025', false],
  ['2025-05-20', 'scheduleaPayment', '05/20/2025', '05/20/2025', false],
  ['2025-05-10', 'scheduleaPayment', '05/10/2025', '08/08/2025', true],
  [undefined, 'makeaPayment', '05/10/2025', '08/08/2025', false],
] as const)('a bill due %s, %s', (invoiceDueDt, source, date, maxDate, isPastDue) => {
  const bill = { contractId: 'C', invoiceDueDt, planAmountDue: 5 };
  expect(datesOf(bill, source, noon)).toEqual({ date, maxDate, isPastDue });
});

// A plan paid by an employer counts as an answer even without an amount, and so does a negative
// total without plans.
test.each([
  ['an amount', true, { planDetails: [{ contractId: 'C', planAmountDue: 5 }] }],
  ['a plan without one', false, { planDetails: [{ contractId: 'C' }] }],
  ['a plan that an employer pays', true, { planDetails: [{ contractId: 'C', billAssocCode: 'G' }] }],
  ['a credit and no plans', true, { totalBalanceAmtDue: -3 }],
  ['nothing', false, {}],
])('an answer with %s tells what is due: %s', (_what, expected, balance) => {
  expect(tellsWhatIsDue(balance)).toBe(expected);
});

/**
 * Valid as it stands: the comma in the amount and the spaces around the address must be accepted.
 * Rows change single fields of it.
 */
const filled: PaymentForm = {
  amountKind: 'anotherAmount',
  amount: '1,250.00',
  date: '05/10/2025',
  methodId: 'a',
  email: ' ada@example.com ',
};

// "1.250" is refused as unclear rather than read as 1.25 or 1250. The full amount fails because
// `left` is 0 in these rules.
test.each<[Partial<PaymentForm>, object]>([
  [{}, {}],
  [{ amount: '' }, { amount: texts.amountRequired }],
  [{ amount: '0.00' }, { amount: texts.negativeAmount }],
  [{ amount: '1.250' }, { amount: texts.amountUnclear }],
  [{ amount: '1300.01' }, { amount: expect.stringContaining('up to $1,300.00') }],
  [{ amountKind: 'fullAmount' }, { amount: texts.negativeAmount }],
  [{ date: '02/30/2025' }, { date: texts.dateRequired }],
  [{ date: '05/21/2025' }, { date: 'Choose a day no later than May 20, 2025.' }],
  [
    { methodId: null, email: 'ada' },
    { methodId: texts.methodRequired, email: texts.invalidEmail },
  ],
])('a payment with %j', (changes, errors) => {
  // Nothing is due, yet up to $1,300.00 may be paid: twelve times the monthly invoice of 1300 /
  // 12. That is why 1,250.00 passes and 1300.01 doesn't.
  const rules = {
    texts,
    plan: { contractId: 'C', planAmountDue: 0, invoiceAmtDue: 1300 / 12 },
    left: 0,
    maxDate: '05/20/2025',
    language: 'en',
  } as const;
  expect(checkForm({ ...filled, ...changes }, paymentChecks(rules), { every: true })).toEqual(errors);
});

// An id containing "tok" marks a card for single use, which can pay today but not later. A saved
// method may do both.
test.each([
  ['tok_1', '12/30/2099', { date: texts.paysTodayOnly }],
  ['tok_1', today(), {}],
  ['pm_1', '12/30/2099', {}],
])('with %s a payment on %s is no other', (methodId, date, errors) => {
  const plan = { contractId: 'C' };
  // The plan has no amounts, and the 1,250.00 from `filled` must still pass. The late `maxDate`
  // keeps the check for dates that are too late out of the result.
  const checks = paymentChecks({ texts, plan, left: 0, maxDate: '12/31/2099', language: 'en' });
  expect(checkForm({ ...filled, methodId, date }, checks, { every: true })).toEqual(errors);
});

test('an amount is a number whatever it looked like', () => {
  expect(amountOf(filled, 9)).toBe(1250);
  expect(amountOf({ ...filled, amountKind: 'fullAmount' }, 9)).toBe(9);
});

/**
 * The number has 13 digits. The card expires in the month of `noon`, and it must still be valid
 * during that month.
 */
const card: CardForm = {
  name: 'Ada Sample',
  number: '4111 1111 1111 1',
  expiry: '05/25',
  securityCode: '123',
  isKept: true,
  isPreferred: false,
};

// The expiry may be typed without a slash, with one digit for the month or with a full year. April
// 2025 and December 2024 have both passed, but each has its own message, for the month or for the
// year. A number of 16 digits passes where one of 17 fails.
test.each<[Partial<CardForm>, object]>([
  [{}, {}],
  [{ expiry: '1230' }, {}],
  [{ expiry: '9/29' }, {}],
  [{ expiry: '09 / 2029', securityCode: '123 ' }, {}],
  [{ expiry: '13/30' }, { expiry: texts.invalidExpiry }],
  [{ expiry: '04/25' }, { expiry: texts.expiredMonth }],
  [{ expiry: '12/24' }, { expiry: texts.expiredYear }],
  [
    { number: '1234-5678', securityCode: '12' },
    { number: texts.invalidCardNumber, securityCode: texts.invalidSecurityCode },
  ],
  [{ number: '4242 4242 4242 4242' }, {}],
  [{ number: '4242 4242 4242 4242 4' }, { number: texts.invalidCardNumber }],
  [{ name: 'José Núñez' }, {}],
  [{ name: "Conan O'Brien" }, {}],
  [{ name: 'Anne-Marie Day' }, {}],
  [{ name: 'O’Neil 2' }, { name: texts.allowedCharacters }],
  [
    { name: '', isKept: false, isPreferred: false },
    { name: texts.fieldRequiredMessage, isKept: texts.keepingRequired },
  ],
])('a card with %j', (changes, errors) => {
  // Passing `noon` keeps "05/25" from expiring as real time goes on. With `asksConsent`, a card
  // that isn't to be kept is an error.
  expect(
    checkForm({ ...card, ...changes }, cardChecks(texts, { asksConsent: true }, noon), { every: true }),
  ).toEqual(errors);
});

const account: BankForm = {
  accountHolder: "Anne-Marie O'Neil",
  accountNumber: '1234',
  routingNumber: '123456789',
  isKept: false,
  isPreferred: false,
};

// Spaces and hyphens don't count, but a letter O among the digits does. Account numbers of 3 and
// of 18 digits are refused, while 4 and 10 digits pass. Consent isn't asked for, so `isKept:
// false` raises no error.
test.each<[Partial<BankForm>, object]>([
  [{}, {}],
  [{ accountNumber: '123' }, { accountNumber: texts.characterLengthError }],
  [{ accountNumber: ' 1234-5678 90', routingNumber: '021 000 021 ' }, {}],
  [{ accountNumber: '12O4' }, { accountNumber: texts.characterLengthError }],
  [{ accountNumber: '123456789012345678' }, { accountNumber: texts.characterLengthError }],
  [{ routingNumber: '12345678' }, { routingNumber: texts.nineCharactersLengthError }],
  [{ accountHolder: 'Ada 2' }, { accountHolder: texts.allowedCharacters }],
])('an account with %j', (changes, errors) => {
  expect(
    checkForm({ ...account, ...changes }, bankChecks(texts, { asksConsent: false }), { every: true }),
  ).toEqual(errors);
});

// A payment equal to the invoice is full. One that equals the open amount of a partly paid bill is
// the remaining part, and 40 of an open 100 is partial.
test.each([
  [100, 100, 100, 'full'],
  [100, 40, 40, 'remaining'],
  [100, 100, 40, 'partial'],
])('of a bill of %d with %d open, %d is counted as %s', (invoiceAmtDue, planAmountDue, amount, kind) => {
  // The last argument, 1, ends up in the transaction id, which makes "full-1" predictable.
  const event = purchaseEvent({ contractId: 'C', invoiceAmtDue, planAmountDue }, amount, false, 1);
  expect(event?.[1]).toMatchObject({ transaction_id: `${kind}-1`, value: amount });
  // Without the bill's amounts, the payment can't be classed and there is no event.
  expect(purchaseEvent({ contractId: 'C' }, amount, false)).toBeNull();
});

test('sorts by any field; what is missing comes last', () => {
  const data = [{ amount: 12 }, {}, { amount: null }, { amount: 5 }];
  // Null comes before a field that is missing altogether, and both follow the numbers.
  const ascending = [{ amount: 5 }, { amount: 12 }, { amount: null }, {}];
  expect(sortApplications({ data, type: 'amount', order: 1 })).toEqual(ascending);
  // Order 0 gives the exact reverse, so the entries without an amount come first there. `reverse`
  // changes `ascending` itself, so this must stay its last use.
  expect(sortApplications({ data, type: 'amount', order: 0 })).toEqual(ascending.reverse());
  expect(sortApplications({ data: null, type: 'amount', order: 1 })).toEqual([]);
});

test('each payment gets its receipt, and a text message the consent to it', () => {
  const paid = { contractId: 'C', confirmationNumber: 'CV1', id: 'CV1', paymentAmount: '$5.00' };
  // A planned payment has no confirmation number yet. Its receipt is identified by the schedule's
  // id, and the number is sent as an empty string.
  const planned = { contractId: 'D', paymentScheduleId: 'S-1', scheduledDate: '12/31/2099' };
  expect(emailReceipts([paid, planned], ' ada@example.com ')).toMatchObject([
    { id: 'CV1', toEmailAddress: 'ada@example.com', templateID: 'payment_confirmation' },
    { id: 'S-1', confirmationNumber: '', templateID: 'scheduled_payment_confirmation' },
  ]);
  // The leading 1 must be dropped, in the receipt as well as in the consent, so that both name the
  // same ten digits.
  const phone = '1 (202) 555-0143';
  expect(textReceipts([paid], phone)).toMatchObject([
    { billAmount: '$5.00', receiverPhoneNumber: '2025550143' },
  ]);
  expect(oneTimeConsent([paid], phone).consents).toMatchObject([
    { consentTransactionId: 'CV1', channels: [{ value: '2025550143' }] },
  ]);
});

const onAutopay = { apoIndicator: 'Y', isAPOSuspended: 'N' };

// A flag that is set, even to false, skips the check for nothing due, so 0 raises no problem in
// those rows. Without the flag, 0 gives "noPaymentsDue". Active autopay together with a true flag
// holds the payment back; suspended autopay doesn't.
test.each([
  [{ suppressOneTimePayment: true, scheduledAPO: onAutopay }, 50, 'paymentOptionUnavailable'],
  [{ suppressOneTimePayment: true, scheduledAPO: { ...onAutopay, isAPOSuspended: 'Y' } }, 0, null],
  [{ suppressOneTimePayment: true }, 0, null],
  [{ suppressOneTimePayment: false, scheduledAPO: onAutopay }, 0, null],
  [{ scheduledAPO: onAutopay }, 0, 'noPaymentsDue'],
  [undefined, 50, null],
])('with %j and %d due, quick pay is held back by %s', (autopay, planAmountDue, problem) => {
  expect(quickPayProblem({ contractId: 'C', planAmountDue }, autopay)).toBe(problem);
});

test('a new payment gets a number of its own, and its day by the bill', () => {
  // The ids are 1 and 3. Counting the lines would give 3 again, so the next id must come from the
  // highest one.
  const lines = [newLine([], ''), { ...newLine([], ''), id: 3 }];
  expect(newLine(lines, '').id).toBe(4);
  const noon = new Date(2025, 4, 10, 12);
  // A bill that was due yesterday can only be paid today, while one due in 2099 starts tomorrow.
  expect([firstDay('schedule', '2025-05-09', noon), firstDay('schedule', '2099-05-17', noon)]).toEqual([
    '05/10/2025',
    '05/11/2025',
  ]);
  // The limit is 100: exactly $100.00 is allowed, one cent more isn't, and zero is refused.
  const isRefused = (paymentAmount: string) =>
    validatePayments([{ ...newLine([], '05/10/2025'), paymentAmount }], 100)[0]?.paymentAmountError;
  expect(['$0.00', '$100.00', '$100.01'].map(isRefused)).toEqual([true, false, true]);
});

// Both answers have a confirmation number and today's date, so neither tells them apart. What the
// plan answers about the schedule makes the second one planned.
test.each([
  ['took', { confirmationNumber: 'CV1' }, false],
  ['will take on its own today', { paymentScheduleId: 'S', schedule: true }, true],
])('a payment of today that the plan %s is told as such', (_what, answer, planned) => {
  const line = { plan: { contractId: 'C' }, amount: 5, date: today(), method: { paymentMethodId: 'pm' } };
  const payments = [{ confirmationNumber: 'CV1', ...answer }];
  expect(isPlanned(confirmationOf([line], null, {} as never, payments))).toBe(planned);
});

test('payments for two plans on two days are told with both names, and without a day', () => {
  const lineOf = (planNm: string, date: string) => ({
    plan: { contractId: planNm, products: [{ planNm }] },
    amount: 5,
    date,
    method: { paymentMethodId: 'pm' },
  });
  // One line is for today and one for later, so no single day would be true for both, and
  // `currentDate` is empty.
  const lines = [lineOf('Sample HMO', today()), lineOf('Sample Dental', '12/30/2099')];
  expect(confirmationOf(lines, null, {} as never)).toMatchObject({
    displayPlanName: 'Sample HMO, Sample Dental',
    currentDate: '',
  });
});

// Both plans already have a schedule id. The value of `enabled` therefore decides between creating
// and updating, not the presence of that id.
test.each([
  ['N', 'saveApoRequest'],
  ['Y', 'updateApoRequest'],
] as const)('autopay that stands at "%s" is never set up twice: %s', (enabled, creator) => {
  const plan = { contractId: 'C', scheduledAPO: { enabled, paymentScheduleId: 'S1' } };
  expect(autopayRequest(plan, { email: 'a@b.co', methodId: 'pm_1' }).type).toBe(
    payment.actions[creator].type,
  );
});
