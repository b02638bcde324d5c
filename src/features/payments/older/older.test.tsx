import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { startBackEnd } from '@/app/backEndForTest';
import { press, pressText, shown } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import * as analytics from '@/services/analytics';
import { day, writtenDay } from '../../../../sandbox/members/days';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { monthsPaidWith } from '../../../../sandbox/payments/ahead';
import { bookPayment } from '../../../../sandbox/payments/books';
import { booksOf, enterHome, open, pressLast, taken } from '../paymentsForTest';
import { payment } from '../state';

const RETIREE = 1;
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

async function typeCard(number: string) {
  await type('Name on the card', 'Emil Sample');
  await type('Security code', '123');
  await type('Card number', number);
  await type('Expires (MM/YY)', '1149');
  await pressText('Add');
  // Another number needs its own security code.
  await shown('Please fill this in.');
  await type('Security code', '123');
  await pressText('Add');
}

beforeEach(async () => {
  behaveWell();
  await AsyncStorage.clear();
  // Requests to the card processor don't use the app's own client.
  jest.spyOn(globalThis, 'fetch').mockImplementation(startBackEnd().fetch);
});
afterEach(() => jest.restoreAllMocks());

test('what is due is paid with two presses, and once when the answer is lost', async () => {
  await open('emil');
  await pressText('Pay your premium');
  await pressText('Choose how to pay');
  // The only available account is preselected.
  await shown(/ending in 6789/);
  orderMisbehaviour({ operation: 'getQuickPayConfirmation', done: true, status: 503, once: true });
  orderMisbehaviour({ operation: 'paymentHistory', status: 500 });
  await pressText('Pay $164.90 today');
  await shown('Please don’t pay again');
  await press(screen.getByLabelText('Back'));
  await shown(/^We’re still checking/);
  expect(screen.queryByText(/^Pay \$/)).toBeNull();
  behaveWell();
  await press(screen.getByLabelText('Back'));
  await shown('Nothing to pay today');
  expect(taken('emil')).toEqual([164.9]);
});

test('no other bill takes the place of one that the plan no longer lists', async () => {
  const store = await enterHome('dina', RETIREE);
  await act(() => NavigationService.navigate('Payments', { pays: 'C1015' }));
  await shown('Pay $18.60 today');
  const { accountBalance } = payment.read(store.getState());
  const planDetails = [{ contractId: 'C1016', planAmountDue: 99 }];
  await act(() => store.dispatch(payment.actions.accountBalanceSuccess({ ...accountBalance, planDetails })));
  expect(screen.queryByText(/^Pay \$/)).toBeNull();
});

test.each([
  ['Payments', ['Pay your premium', 'Choose how to pay']],
  ['home', ['Pay now']],
] as const)(
  'an overdue bill that is scheduled elsewhere is paid today instead, and once: %s',
  async (page, way) => {
    await enterHome('emil');
    await shown('Pay now');
    const [book] = booksOf('emil');
    const planned = { paymentScheduleId: 'S1', contractId: 'C1005', apoIndicator: 'N', idempotencyKey: 'K1' };
    book?.schedules.push({ ...planned, amountToPay: 164.9, nextScheduledDate: writtenDay(day({ days: 1 })) });
    orderMisbehaviour({ operation: 'paymentScheduleList', slow: 1000 });
    await act(() => NavigationService.navigate(page));
    for (const text of way) await pressText(text);
    await press(await screen.findByRole('button', { name: 'Pay $164.90 today', busy: false }));
    await shown('Your payment arrived');
    expect([taken('emil'), book?.schedules]).toEqual([[164.9], []]);
  },
);

test('whoever chooses a card on the review can pay at once', async () => {
  await enterHome('dina', RETIREE);
  await pressText('Pay now');
  await screen.findByRole('button', { name: 'Pay $18.60 today', busy: false });
  orderMisbehaviour({ operation: 'checkDuplicatePayment', silent: true });
  await pressText(/ending in 1111/);
  await pressText('Pay $18.60 today');
  await shown('Your payment arrived');
});

test.each(['PaymentsQuickPay', 'PayInAdvance'])('"Cancel" leads back to the home from %s', async page => {
  await enterHome('emil');
  await act(() => NavigationService.navigate(page as 'PayInAdvance'));
  await pressLast('Cancel');
  await shown('Hello, Emil');
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
});

test('nobody is told that they have no card while their cards can’t be shown', async () => {
  orderMisbehaviour({ operation: 'getPaymentMethods', status: 500 });
  await open('emil');
  await pressText('Pay your premium');
  await pressText('Choose how to pay');
  await shown('Try again');
  expect(screen.queryByText(/^You haven’t saved a card/)).toBeNull();
  behaveWell();
  await pressText('Try again');
  await shown(/ending in 6789/);
});

test('each older page is counted once', async () => {
  const count = jest.spyOn(analytics, 'sendScreenView');
  await open('emil');
  await pressText('Pay your premium');
  await pressText('Choose how to pay');
  await shown('Check before you pay');
  expect(count.mock.calls.flat().slice(-3)).toEqual(['Payments', 'PaymentsDashboard', 'PaymentsQuickPay']);
});

test('whoever has one plan is not asked which, also where the balance came late', async () => {
  orderMisbehaviour({ operation: 'getAccountBalances', status: 500 });
  await open('emil');
  await shown('We can’t show what you owe right now');
  behaveWell();
  await pressText('Autopay');
  await shown('Autopay is off');
  expect(screen.queryByText('Which plan is it about?')).toBeNull();
});

test('of several plans the member pays only their own, and reads who pays the others', async () => {
  await open('dina', RETIREE);
  await pressText('Pay your premium');
  await shown('Past due: $18.60');
  expect(screen.queryByRole('link', { name: /Sample Retiree Plan/ })).toBeNull();
  await pressText('Sample Retiree Vision');
  await shown(/^This premium is taken from your pension, so/);
  await pressLast('Cancel');
  await press((await screen.findAllByText('Sample Retiree Dental'))[0]);
  await shown('View bill');
});

test('a premium that a pension pays is not paid again, though it is the only one', async () => {
  await enterHome('emil');
  const [book] = booksOf('emil');
  if (book) book.premium = { ...book.premium, paymentType: 'ssa' };
  await act(() => NavigationService.navigate('Payments'));
  await shown('Nothing to pay today');
  for (const way of ['See your premium', 'Autopay']) {
    await pressText(way);
    await shown(/^This premium is taken from your pension, so/);
    await pressLast('Cancel');
  }
});

test.each([
  ['PaymentsMultiContract', 'Choose how to pay'],
  ['PaymentsDashboard1', 'Pay another amount'],
  ['PaymentsCustomize', ''],
  ['PayInAdvance', ''],
  ['PaymentsQuickPay', ''],
])('a plan that wants autopay alone takes no payment by %s', async (page, button) => {
  await enterHome('emil');
  const [book] = booksOf('emil');
  const due = day({ days: 3 });
  if (book) book.premium = { ...book.premium, paysByAutopayOnly: true };
  Object.assign(book?.invoices[0] ?? {}, { due });
  const run = { paymentScheduleId: 'S1', contractId: 'C1005', apoIndicator: 'Y' };
  book?.schedules.push({ ...run, nextScheduledDate: writtenDay(due) });
  await act(() => NavigationService.open(page));
  if (button) await pressText(button);
  await shown(/^Autopay is on and pays this premium/);
  if (button) return pressLast('OK');
  await waitFor(() => expect(screen.queryByText(/^Pay \$/)).toBeNull());
});

test('a plan is paid some months ahead with a card that is used once', async () => {
  await open('dina', RETIREE);
  await pressText('Pay ahead');
  await pressText('Review payment');
  await shown('Switch on the plans that you want to pay ahead.');
  await press(await screen.findByRole('switch'));
  await pressText('Review payment');
  await shown('Choose for how long you want to pay, and with what.');
  await press(screen.getAllByRole('combobox')[0]);
  await press(await screen.findByRole('radio', { name: '3 months: $55.80' }));
  await pressText('Add a card or bank account');
  await typeCard('5100000000000016');
  await shown(/ending in 0016 pays for all the plans you choose/);
  await pressText('Review payment');
  const [, months = ''] = String((await shown(/^3 Month\(s\) Advance: /)).props.children).split(': ');
  await pressText('Pay $55.80 today');
  await shown('Your payment arrived');
  // The previous bill isn't mentioned any more, because this payment is for other months.
  await shown('Paid ahead');
  await shown(months);
  expect(screen.queryByText('Bill')).toBeNull();
  expect(taken('dina')).toEqual([55.8]);
});

test('nobody pays ahead before they see which months are left after a payment on another device', async () => {
  await enterHome('emil');
  const [book] = booksOf('emil');
  const [method] = book?.methods ?? [];
  if (!book || !method) throw new Error('Emil has no account');
  bookPayment(book, method, { amountPaid: 164.9, status: 'PAID' });
  await act(() => NavigationService.navigate('Payments'));
  await shown('Nothing to pay today');
  await pressText('Pay ahead');
  await press(await screen.findByRole('switch'));
  for (const [place, choice] of [/^3 months/, /6789/].entries()) {
    await press(screen.getAllByRole('combobox')[place]);
    await press(await screen.findByRole('radio', { name: choice }));
  }
  const review = async () => {
    await pressText('Review payment');
    await pressText('OK');
    await screen.findByRole('button', { name: 'Pay $494.70 today', busy: false });
    return screen.getByText(/^3 Month\(s\) Advance: /).props.children;
  };
  const months = await review();
  await pressText('Change something');
  bookPayment(book, method, { ...monthsPaidWith(book, 494.7), amountPaid: 494.7, status: 'PAID' });
  orderMisbehaviour({ operation: 'paymentHistory', slow: 1000 });
  expect(await review()).not.toEqual(months);
});

test('autopay moves to an account that is already saved', async () => {
  await enterHome('dina', RETIREE);
  const book = booksOf('dina').find(({ contractId }) => contractId === 'C1015');
  const run = {
    paymentScheduleId: 'S1',
    contractId: 'C1015',
    paymentMethodId: book?.methods[0]?.paymentMethodId,
    nextScheduledDate: writtenDay(day({ months: 1 })),
    apoIndicator: 'Y',
  };
  book?.schedules.push(run);
  await act(() => NavigationService.navigate('PaymentsSettingsCX'));
  await press(await screen.findByLabelText(/^Remove, .*1111$/));
  await shown(/is set to pay a coming premium/);
  await pressLast('Change autopay');
  await press(await screen.findByRole('radio', { name: /6789/ }));
  await press(screen.getByRole('checkbox'));
  await pressText('Save changes');
  await shown('Autopay is on');
  expect(run).toMatchObject({ lastFour: '6789' });
});

test('several plans are paid with one press, and each is told with its name', async () => {
  await enterHome('dina');
  const [, dental] = booksOf('dina');
  Object.assign(dental?.methods[0] ?? {}, { conduct: 'refuses' });
  await act(() => NavigationService.open<string>('Payments', { layout: 'legacy', screen: 'PayInAdvance' }));
  await waitFor(() => expect(screen.getAllByRole('switch')).toHaveLength(2));
  for (const one of screen.getAllByRole('switch')) await press(one);
  for (const [place, choice] of [/^1 month/, /1111/, /^1 month/, /1111/].entries()) {
    await press(screen.getAllByRole('combobox')[place]);
    await press(await screen.findByRole('radio', { name: choice }));
  }
  await pressText('Review payment');
  await pressText('Pay $96.00 today');
  await shown('Only a part was paid');
  await shown('Sample Group PPO, Sample Dental');
  await shown('Sample Group PPO · $74.50');
  await shown('Sample Dental · $21.50');
});

test('a link opens the form for later payments; it chooses the new card, and can be left for good', async () => {
  await enterHome('emil');
  await act(() => NavigationService.open<string>('PaymentsCustomize1'));
  await type('Amount in dollars', '20');
  await pressText('Add a card or bank account');
  await press(await screen.findByRole('checkbox'));
  await typeCard('5100000000000016');
  await pressText('OK');
  await pressText('Review payment');
  await shown(/ending in 0016/);
  await pressText('Cancel');
  await shown('Pay your premium');
});

test.each([
  { what: 'tells so', says: 'Autopay now uses the card or account you just added.', pays: '0016' },
  { what: 'refuses', fault: { status: 400 }, says: /^Nothing was changed/, pays: undefined },
  { what: 'is silent', fault: { done: true, status: 503 }, says: /^We don’t know yet whether/, pays: '0016' },
])(
  'autopay goes on with the card that is added in place of another, unless the plan refuses it: the plan $what',
  async ({ fault, says, pays }) => {
    await enterHome('emil');
    const [book] = booksOf('emil');
    book?.schedules.push({
      paymentScheduleId: 'S1',
      contractId: 'C1005',
      paymentMethodId: book.methods[0]?.paymentMethodId,
      receiptEmailAddress: 'emil@example.com',
      amountToPay: 20,
      nextScheduledDate: writtenDay(day({ months: 1 })),
      apoIndicator: 'Y',
    });
    await act(() => NavigationService.navigate('PaymentsSettingsCX'));
    await shown('Autopay is on');
    await pressText('Remove');
    await shown(/is set to pay a coming premium/);
    await pressLast('Change autopay');
    await press(await screen.findByRole('checkbox'));
    if (fault) orderMisbehaviour({ operation: 'updateScheduledPayment', ...fault });
    if (fault?.done) orderMisbehaviour({ operation: 'getAccountBalances', status: 500 });
    await typeCard('5100000000000016');
    await shown(says);
    expect(book?.schedules[0]?.lastFour).toBe(pays);
  },
);

test('a receipt is asked for on the form, and on the confirmation itself', async () => {
  await open('emil');
  await pressText('Pay your premium');
  await pressText('Pay another amount');
  await type('Amount in dollars', '20');
  await press(await screen.findByRole('combobox'));
  await press(await screen.findByRole('radio', { name: /6789/ }));
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  await type('Email for the receipt', 'emil@home.example');
  await pressText('Review payment');
  await pressText('Change something');
  expect((await screen.findByLabelText('Email for the receipt')).props.value).toBe('emil@home.example');
  await pressText('Review payment');
  await pressText('Pay $20.00 today');
  await pressText('Send the receipt by email');
  await type('Email address', 'emil@example');
  await pressText('Send');
  await shown('Enter an email address such as name@example.com.');
  await type('Email address', '');
  await shown('Please fill this in.');
  await type('Email address', 'emil@example.com ');
  await pressText('Send');
  await shown('We’ve sent your receipt by email.');
});
