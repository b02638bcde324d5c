import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { enter, openApp } from '@/app/appForTest';
import { startBackEnd } from '@/app/backEndForTest';
import { press, pressText, shown, startPress } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { resetMember } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import { emailOf } from '../../../sandbox/account/books';
import { memberOf } from '../../../sandbox/members/accounts';
import { day, writtenDay } from '../../../sandbox/members/days';
import { changeRight } from '../../../sandbox/members/openPlan';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { bookPayment } from '../../../sandbox/payments/books';
import { turnOnAutopay } from '../../../sandbox/payments/schedules';
import { postOf } from '../../../sandbox/post/post';
import { timesDone } from '../../../sandbox/repeats';
import { WAYS_TO_SPOIL } from '../../../sandbox/spoil';
import { booksOf, enterHome, open, pressLast, taken } from './paymentsForTest';
import { getPlanDetails } from './selectors';
import { payment, SchedulePaymentHistory } from './state';

jest.mock('react-native-pdf', () => 'Pdf');

jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));
// The real encryption, which works the same in browsers and Node.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

beforeEach(async () => {
  behaveWell();
  await AsyncStorage.clear();
});
afterEach(() => jest.restoreAllMocks());

/** Uses tomorrow, because on the last day of a month, a bill allows no other later date. */
const typeTomorrow = async () =>
  fireEvent.changeText(
    await screen.findByLabelText('Day of the payment'),
    format(addDays(new Date(), 1), 'MM/dd/yyyy'),
  );

/** Opens another view of the payment center. */
async function choose(view: string) {
  await press(await screen.findByRole('combobox', { name: /^Payment Center navigation/ }));
  await press(await screen.findByRole('radio', { name: view }));
}

test('a member pays a part with a saved card, and the page then names what is left', async () => {
  await open('bea');
  await shown('$27.40 to pay');
  await pressText('Pay now');
  await pressText('Another amount');
  await pressText('Review payment');
  await shown('Enter the amount you want to pay.');
  await fireEvent.changeText(screen.getByLabelText('Amount in dollars'), '7.4');
  await pressText('Review payment');
  await pressText('Change something');
  expect((await screen.findByLabelText('Amount in dollars')).props.value).toBe('7.40');
  await pressText('Review payment');
  await pressText('Pay $7.40 today');
  await shown('Your payment arrived');
  expect(taken('bea')).toEqual([7.4]);
  await press(screen.getByLabelText('Back'));
  await shown('$20.00 to pay');
});

test('while nobody knows whether a payment arrived, no other one is offered', async () => {
  await open('bea');
  await pressText('Pay now');
  await pressText('Review payment');
  await shown('Check before you pay');
  orderMisbehaviour({ operation: 'getQuickPayConfirmation', done: true, status: 503, once: true });
  orderMisbehaviour({ operation: 'paymentHistory', status: 500 });
  await pressText('Pay $27.40 today');
  await shown('Please don’t pay again');
  expect(screen.queryByText(/^Pay \$/)).toBeNull();
  behaveWell();
  await pressText('Check again');
  await shown('Your payment arrived');
  expect(taken('bea')).toEqual([27.4]);
});

test('a refusal says why, and keeps what was chosen', async () => {
  await open('bea');
  await pressText('Pay now');
  await pressText(/ending in 0127/);
  await pressText('Review payment');
  await pressText('Pay $27.40 today');
  await shown('Nothing was paid');
  await pressText('Change something');
  await shown('What do you want to pay with?');
  expect(
    screen.getByRole('radio', { name: /0127/ }).props.accessibilityState?.checked ??
      screen.getByRole('radio', { name: /0127/ }).props['aria-checked'],
  ).toBe(true);
  expect(taken('bea')).toEqual([]);
});

test.each([
  ['ada', 'Nothing to pay today', 'Pay now instead'],
  ['bea', '$27.40 to pay', 'Pay now'],
  ['emil', '$164.90 to pay', 'Pay your premium'],
  ['fay', '$27.40 to pay', 'Pay as a guest'],
])('%s reads first whether there is anything to do', async (member, title, button) => {
  await open(member);
  await shown(title);
  expect(screen.getAllByText(button).length).toBeGreaterThan(0);
});

test('a new card pays once without being saved, and what was typed before is still there', async () => {
  // Requests to the card processor don't use the app's own client.
  jest.spyOn(globalThis, 'fetch').mockImplementation(startBackEnd().fetch);
  await open('bea');
  await pressText('Pay now');
  await pressText('Another amount');
  await fireEvent.changeText(screen.getByLabelText('Amount in dollars'), '5');
  await pressText('Add a card or bank account');
  await pressText('Add');
  expect(screen.getAllByText('Please fill this in.')).toHaveLength(4);
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  await type('Name on the card', 'Emil Sample');
  await type('Card number', '4000000000000341');
  await type('Expires (MM/YY)', '1249');
  await type('Security code', '123');
  await pressText('Add');
  await shown('This card has expired. Use another one.');
  await type('Card number', '4111111111111111');
  await pressText('Add');
  await pressText(/ending in 0127/);
  await pressText('Review payment');
  await pressText('Change something');
  expect(await screen.findByRole('radio', { name: /0127/ })).toBeChecked();
  await press(await screen.findByRole('radio', { name: /1111/ }));
  await pressText('Review payment');
  await shown(/Visa ending in 1111/);
  await pressText('Pay $5.00 today');
  await shown('Your payment arrived');
  expect(taken('bea')).toEqual([5]);
});

test('a card that is added in the settings is there, also when no answer came', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(startBackEnd().fetch);
  const store = await open('ada');
  await choose('Payment Settings');
  await pressText('Add a card or bank account');
  const type = async (label: string, text: string) =>
    fireEvent.changeText(await screen.findByLabelText(label), text);
  await type('Name on the card', 'Ada Sample');
  await type('Card number', '5100000000000016');
  await type('Expires (MM/YY)', '1149');
  await type('Security code', '123');
  await press(screen.getByRole('checkbox'));
  for (const operation of ['savePaymentMethod', 'getPaymentMethods'])
    orderMisbehaviour({ operation, status: 503, once: true });
  await pressText('Add');
  await shown(/^We don’t know yet/);
  orderMisbehaviour({ operation: 'savePaymentMethod', done: true, status: 503, once: true });
  await pressText('Add');
  await shown('Saved for your payments');
  await pressText('Back to payments');
  await shown(/ending in 0016/);

  // Some plans accept no cards.
  const planDetails = getPlanDetails(store.getState()).map(plan => ({
    ...plan,
    paymentAllowedRulesList: ['BANK'],
  }));
  await act(() => void store.dispatch(payment.actions.accountBalanceSuccess({ planDetails })));
  await pressText('Add a card or bank account');
  await screen.findByLabelText('Account number');
  expect(screen.queryByText('Card')).toBeNull();
});

test('autopay is turned on, also when the answer is lost, and off again', async () => {
  await open('bea');
  await pressText('Autopay settings');
  await shown('Autopay is off');
  await pressText('Turn on autopay');
  await pressText('Turn on autopay');
  await shown('Please check the box to continue.');
  await press(screen.getByRole('checkbox'));
  orderMisbehaviour({ operation: 'saveApo', done: true, status: 503, once: true });
  await pressText('Turn on autopay');
  await shown('Autopay is on');
  await pressText('Turn off autopay');
  await shown(/^Turn off autopay\?/);
  orderMisbehaviour({ operation: 'deletePaymentSchedule', late: 2000, once: true });
  await pressLast('Turn off autopay');
  await shown('Your change is saved.');
  await shown('Autopay is on');
  await shown('Autopay is off');
  expect(screen.queryByText('Your change is saved.')).toBeNull();
});

test('a payment for a later day can be changed and called off', async () => {
  await open('bea');
  await pressText('Schedule a payment');
  await typeTomorrow();
  await pressText('Review payment');
  await pressText(/^Pay \$27.40 on /);
  await shown('Your payment is scheduled');
  await pressText('Back to payments');
  await pressText('Change or cancel the scheduled payment');
  await pressText('Change');
  await pressText('Another amount');
  await fireEvent.changeText(await screen.findByLabelText('Amount in dollars'), '12');
  await pressText('Review payment');
  orderMisbehaviour({ operation: 'updateScheduledPayment', late: 3000, once: true });
  await pressText(/^Pay \$12.00 on /);
  await pressText('Back to payments');
  await pressText('Change or cancel the scheduled payment');
  await shown('It may take a few minutes to show here.');
  await shown('$12.00');
  for (const [fault, told] of [
    [{ refuses: true }, /^Nothing was changed/],
    [{ html: true }, /^We don’t know yet/],
  ] as const) {
    orderMisbehaviour({ operation: 'deletePaymentSchedule', once: true, ...fault });
    await pressText('Cancel payment');
    await pressLast('Cancel payment');
    await shown(told);
    expect(booksOf('bea')[0]?.schedules).toHaveLength(1);
  }
  orderMisbehaviour({ operation: 'deletePaymentSchedule', done: true, status: 503, once: true });
  await pressText('Cancel payment');
  await pressLast('Cancel payment');
  await shown('Payments for a later day will be listed here.');
});

test('"Pay now" means today, also where a payment for a later day was begun', async () => {
  await open('bea');
  await pressText('Schedule a payment');
  await typeTomorrow();
  await pressText('Review payment');
  await pressText('Change something');
  await pressText('Review payment');
  await shown(/^Pay \$27.40 on /);
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  await act(() => NavigationService.navigate('home'));
  await act(() => NavigationService.navigate('Payments'));
  await pressLast('Pay now');
  await pressText('Review payment');
  await shown('Pay $27.40 today');
});

test('two plans are due together, and each is paid on its own', async () => {
  await open('dina');
  for (const [title, amount] of [
    ['$96.00 to pay', '$74.50'],
    ['$21.50 to pay', '$21.50'],
  ] as const) {
    await shown(title);
    await press((await screen.findAllByText('Pay now'))[0]);
    await pressText('Review payment');
    await pressText(`Pay ${amount} today`);
    await shown('Your payment arrived');
    await pressText('Back to payments');
  }
  await shown('Nothing to pay today');
  expect(taken('dina')).toEqual([74.5, 21.5]);
});

test('autopay takes what is left of a bill; one that it skips is the member’s to pay, also later', async () => {
  await open('ada');
  await shown('Nothing to pay today');
  expect(screen.queryByText('Schedule a payment')).toBeNull();
  await pressText('Pay now instead');
  await pressText('Another amount');
  await fireEvent.changeText(screen.getByLabelText('Amount in dollars'), '12.50');
  await pressText('Review payment');
  await pressText('Pay $12.50 today');
  await pressText('Back to payments');
  await choose('Scheduled Payments');
  await shown('$400.00');
  await pressText('Skip this one');
  await pressLast('Skip this one');
  await waitFor(() => expect(screen.queryByText(/^Skip the payment/)).toBeNull());
  await choose('Payment Center');
  await shown('$400.00 to pay');
  await pressText('Schedule a payment');
  await typeTomorrow();
  await pressText('Review payment');
  await pressText(/^Pay \$400.00 on /);
  await shown('Your payment is scheduled');
});

test('a helper who skips a month doesn’t get the receipts of autopay by that', async () => {
  forgetAll();
  const [fay, bea] = [memberOf('fay'), memberOf('bea')];
  const [book] = booksOf('bea');
  const [method] = book?.methods ?? [];
  if (!fay || !bea || !book || !method) throw new Error('Bea has nothing to pay with');
  changeRight(fay, bea, 'edit');
  turnOnAutopay({ member: bea, memory: memoryOf(bea) }, book, method);
  await enter((await openApp()).store, 'fay');
  await waitFor(() => expect(NavigationService.getRouteName()).toBe('home'));
  await act(() => NavigationService.navigate('Payments'));
  await choose('Scheduled Payments');
  await pressText('Skip this one');
  await pressLast('Skip this one');
  await waitFor(() => expect(postOf(bea)[0]?.title).toBe('Fay Sample paused your autopay'));
  expect(book.schedules).toMatchObject([{ receiptEmailAddress: emailOf(bea) }]);
});

test('a card that autopay needs stays, another one goes', async () => {
  await open('ada');
  await choose('Payment Settings');
  await press((await screen.findAllByText('Remove'))[0]);
  await shown(/is set to pay a coming premium/);
  await pressText('Cancel');
  await pressText('Make preferred');
  await waitFor(() => expect(screen.getByLabelText(/^Make preferred, .*1111$/)).toBeTruthy());
  await press(screen.getByLabelText(/^Remove, .*6789$/));
  await pressLast('Remove');
  await waitFor(() => expect(screen.queryByText(/6789/)).toBeNull());
});

test('autopay goes on with a card that the plan lists no more, with another address for the receipt', async () => {
  await enterHome('ada');
  const [book] = booksOf('ada');
  for (const method of book?.methods ?? []) method.priority = false;
  const [run] = book?.schedules ?? [];
  Object.assign(run ?? {}, { paymentMethodId: 'gone' });
  await act(() => NavigationService.navigate('Payments'));
  await choose('Payment Settings');
  await pressText('Change autopay');
  await fireEvent.changeText(await screen.findByLabelText('Email for the receipt'), 'ada@home.example');
  await press(await screen.findByRole('checkbox'));
  await pressText('Save changes');
  await shown('Autopay is on');
  expect(run).toMatchObject({ paymentMethodId: 'gone', receiptEmailAddress: 'ada@home.example' });
});

test('whoever leaves while nobody knows whether autopay is on reads that it may be', async () => {
  await open('bea');
  await choose('Payment Settings');
  await pressText('Turn on autopay');
  await press(await screen.findByRole('checkbox'));
  orderMisbehaviour({ operation: 'saveApo', done: true, status: 503 });
  orderMisbehaviour({ operation: 'getAccountBalances', status: 500 });
  await pressLast('Turn on autopay');
  await shown(/^We don’t know yet whether this was changed/);
  await press(screen.getByLabelText('Back'));
  await shown('It may have arrived');
  expect(screen.queryByText('Leave without sending?')).toBeNull();
  await pressText('Leave');
  await waitFor(() => expect(screen.queryByText('It may have arrived')).toBeNull());
});

test('a card that autopay has begun to need meanwhile stays, and the page says why', async () => {
  await open('bea');
  await choose('Payment Settings');
  await press(await screen.findByLabelText(/^Remove, .*0016$/));
  const [book] = booksOf('bea');
  const [method] = book?.methods ?? [];
  const bea = memberOf('bea');
  if (bea && book && method) turnOnAutopay({ member: bea, memory: memoryOf(bea) }, book, method);
  await pressLast('Remove');
  await shown(/is set to pay a coming premium/);
  await shown('Autopay is on');
  await pressLast('Cancel');
  expect(book?.methods).toHaveLength(2);
});

test('a card that a scheduled payment needs leads to that payment', async () => {
  await enterHome('bea');
  const [book] = booksOf('bea');
  const { paymentMethodId } = book?.methods[0] ?? {};
  const planned = { paymentScheduleId: 'S1', contractId: 'C1002', apoIndicator: 'N', paymentMethodId };
  book?.schedules.push({ ...planned, amountToPay: 5, nextScheduledDate: writtenDay(day({ days: 1 })) });
  await act(() => NavigationService.navigate('Payments'));
  await choose('Payment Settings');
  await press(await screen.findByLabelText(/^Remove, .*0016$/));
  await pressText('Change or cancel the scheduled payment');
  await shown('Cancel payment');
});

test('autopay that was turned off elsewhere is told as off', async () => {
  await open('ada');
  await choose('Payment Settings');
  await pressText('Change autopay');
  await press(await screen.findByRole('checkbox'));
  Object.assign(booksOf('ada')[0] ?? {}, { schedules: [] });
  await pressText('Save changes');
  await shown(/^Autopay is already off/);
  await shown('Turn on autopay');

  await open('ada');
  await choose('Scheduled Payments');
  await shown('Turn off autopay');
  Object.assign(booksOf('ada')[0] ?? {}, { schedules: [] });
  await pressText('Turn off autopay');
  await pressLast('Turn off autopay');
  await shown('Payments for a later day will be listed here.');
});

test('of two automatic payments, the one that was pressed ends', async () => {
  await enterHome('ada');
  const [book] = booksOf('ada');
  const [first] = book?.schedules ?? [];
  if (first) book?.schedules.push({ ...first, paymentScheduleId: 'other' });
  await act(() => NavigationService.navigate('Payments'));
  await choose('Scheduled Payments');
  await pressLast('Turn off autopay');
  await pressLast('Turn off autopay');
  await waitFor(() => expect(book?.schedules).toEqual([first]));
});

test('a card from earlier days can be removed though a pension pays now', async () => {
  await enterHome('carl');
  const [book] = booksOf('carl');
  book?.methods.push({ conduct: 'pays', paymentMethodId: 'old', brand: 'Visa', lastFour: '4242' });
  await act(() => NavigationService.navigate('Payments'));
  await choose('Payment Settings');
  await shown(/^This premium is taken from your pension/);
  await pressText('Remove');
  await pressLast('Remove');
  await waitFor(() => expect(screen.queryByText(/4242/)).toBeNull());
  expect(book?.methods).toEqual([]);
});

test('a receipt goes where the member says, and nobody hears that it was sent before it was', async () => {
  await open('bea');
  await pressText('Pay now');
  await pressText('Review payment');
  await pressText('Pay $27.40 today');
  await pressText('Send the receipt by text message');
  const phone = await screen.findByDisplayValue('(202) 555-0102');
  await fireEvent.changeText(phone, '202555');
  await press(screen.getByLabelText('Send text confirmation'));
  await shown('Enter a US phone number with all 10 digits.');
  await fireEvent.changeText(phone, '2025550199');
  await press(screen.getByLabelText('Send text confirmation'));
  await shown(/^We couldn’t send your receipt to this number/);
  await fireEvent.changeText(phone, '2025550102');
  await press(screen.getByLabelText('Send text confirmation'));
  await shown('We’ve sent your receipt by text message.');
  await shown('Your payment arrived');
});

test('a receipt whose answer was lost goes to the corrected address, too', async () => {
  await open('bea');
  await pressText('Pay now');
  await pressText('Review payment');
  await pressText('Pay $27.40 today');
  await pressText('Send the receipt by email');
  const send = async (address: string) => {
    await fireEvent.changeText(await screen.findByLabelText('Email address'), address);
    await press(screen.getByLabelText('Send email confirmation'));
  };
  orderMisbehaviour({ operation: 'sendEmail', done: true, status: 503, once: true });
  await send('wrong@example.com');
  await shown(/You can send it again/);
  await send('right@example.com');
  await shown('We’ve sent your receipt by email.');
  const bea = memberOf('bea');
  expect(bea && timesDone('sendEmail', memoryOf(bea))).toBe(2);
});

test('the payment center asks nobody to pay while an earlier payment may have arrived', async () => {
  await open('bea');
  await pressText('Pay now');
  await pressText('Review payment');
  orderMisbehaviour({ operation: 'getQuickPayConfirmation', done: true, status: 503, once: true });
  orderMisbehaviour({ operation: 'paymentHistory', status: 500 });
  await pressText('Pay $27.40 today');
  await shown('Please don’t pay again');
  // The form behind it would ask for the same payment again.
  await press(screen.getByLabelText('Back'));
  await shown(/^We’re still checking/);
  expect(screen.queryByText('Pay now')).toBeNull();
  expect(taken('bea')).toEqual([27.4]);
});

test('a scheduled payment that is made today instead is made once', async () => {
  await open('bea');
  await pressText('Schedule a payment');
  await typeTomorrow();
  await pressText('Review payment');
  await pressText(/^Pay \$27.40 on /);
  await pressText('Back to payments');
  await shown(/^\$27.40 is scheduled for \w+ \d+$/);
  // Whoever thinks better of it finds the later day again.
  await pressText('Pay now instead');
  await pressText('Review payment');
  await pressText('Change something');
  await pressText('Cancel');
  await pressText('Change or cancel the scheduled payment');
  await pressText('Change');
  await pressText('Review payment');
  await shown(/^Pay \$27.40 on /);
  await pressText('Change something');
  await pressText('Cancel');
  await choose('Payment Center');
  await pressText('Pay now instead');
  await pressText('Review payment');
  expect(screen.queryByText(/Do you want to pay this as well/)).toBeNull();
  await pressText('Pay $27.40 today');
  await shown('Your payment arrived');
  expect(taken('bea')).toEqual([27.4]);
  expect(booksOf('bea')[0]?.schedules).toEqual([]);
});

test('whoever can’t see what is scheduled reads that before they pay, also after an earlier look', async () => {
  const store = await enterHome('bea');
  const planned = { paymentScheduleId: 'S1', contractId: 'C1002', apoIndicator: 'N', amountToPay: 7.4 };
  booksOf('bea')[0]?.schedules.push({ ...planned, nextScheduledDate: writtenDay(day({ days: 1 })) });
  await act(() => NavigationService.navigate('Payments'));
  await shown('$20.00 to pay');
  orderMisbehaviour({ operation: 'paymentScheduleList', status: 500 });
  await act(() => ask(store, SchedulePaymentHistory.actions.schedulePaymentHistoryRequest()));
  await pressText('Pay now');
  await pressText('Review payment');
  await shown(/We can’t show your scheduled payments/);
  // The home keeps asking.
  orderMisbehaviour({ operation: 'paymentScheduleList', silent: true });
  await act(() => void store.dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest()));
  expect(screen.getByText(/We can’t show your scheduled payments/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Pay $20.00 today', busy: false })).toBeOnTheScreen();
});

test.each([
  [{ slow: 1000 }, /Do you want to pay this as well/],
  [{ silent: true }, /We can’t show your scheduled payments/],
])(
  'nobody can pay before the app has told what was scheduled elsewhere, or that it can’t (%j)',
  async (fault, warning) => {
    const store = await open('bea');
    await pressText('Pay now');
    await shown('Review payment');
    const planned = { paymentScheduleId: 'S1', contractId: 'C1002', apoIndicator: 'N', amountToPay: 27.4 };
    booksOf('bea')[0]?.schedules.push({ ...planned, nextScheduledDate: writtenDay(day({ days: 1 })) });
    orderMisbehaviour({ operation: 'paymentScheduleList', ...fault });
    await pressText('Review payment');
    await shown('Check before you pay');
    // The home asks again, and gets no answer.
    orderMisbehaviour({ operation: 'paymentScheduleList', silent: true });
    await act(() => void store.dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest()));
    await screen.findByRole('button', { name: 'Pay $27.40 today', busy: false });
    expect(screen.getByText(warning)).toBeOnTheScreen();
  },
);

test('nobody can pay again what a helper’s bank is still sending before the app has told so', async () => {
  await open('bea');
  await screen.findAllByText('Paid');
  const [book] = booksOf('bea');
  const [method] = book?.methods ?? [];
  const underWay = { status: 'PENDING', isAwaited: true, lookedAtUntil: Number.POSITIVE_INFINITY } as const;
  if (book && method) bookPayment(book, method, { amountPaid: 27.4, ...underWay });
  orderMisbehaviour({ operation: 'checkDuplicatePayment', slow: 500 });
  orderMisbehaviour({ operation: 'paymentHistory', slow: 1000 });
  await pressText('Pay now');
  await pressText('Review payment');
  await screen.findByRole('button', { name: 'Pay $27.40 today', busy: false });
  expect(screen.getByText('Payment Recently Made:')).toBeOnTheScreen();
});

test('of a scheduled payment that is made today, what was paid elsewhere meanwhile is left out', async () => {
  await enterHome('bea');
  const [book] = booksOf('bea');
  const [method] = book?.methods ?? [];
  if (!book || !method) throw new Error('Bea has no card');
  const { paymentMethodId } = method;
  const planned = { paymentScheduleId: 'S1', contractId: 'C1002', apoIndicator: 'N', paymentMethodId };
  book.schedules.push({ ...planned, amountToPay: 27.4, nextScheduledDate: writtenDay(day({ days: 1 })) });
  bookPayment(book, method, { amountPaid: 10, status: 'PAID' });
  await act(() => NavigationService.navigate('Payments'));
  await pressText('Pay now instead');
  await pressText('Review payment');
  await shown('Pay $17.40 today');
});

test('of a bill that is scheduled in part, the rest is asked for, and more than that can be called off', async () => {
  await open('bea');
  await pressText('Schedule a payment');
  await typeTomorrow();
  await pressText('Another amount');
  await fireEvent.changeText(screen.getByLabelText('Amount in dollars'), '15');
  await pressText('Review payment');
  await pressText(/^Pay \$15.00 on /);
  await pressText('Back to payments');
  await shown('$12.40 to pay');
  await act(() => NavigationService.navigate('home'));
  await shown('$12.40');
  await act(() => NavigationService.navigate('Payments'));
  await pressText('Pay now');
  await shown('What isn’t scheduled yet: $12.40');
  await pressText('Another amount');
  await fireEvent.changeText(screen.getByLabelText('Amount in dollars'), '27.40');
  await pressText('Review payment');
  await shown(/Do you want to pay this as well/);
  await pressText('Pay $27.40 today');
  await shown(/^You’ve scheduled more than you owe/);
  await pressText('Cancel payment');
  await pressLast('Cancel payment');
  await waitFor(() => expect(screen.queryByText(/^You’ve scheduled more/)).toBeNull());
  await pressText('Back to payments');
  await shown('Nothing to pay today');
});

test('whoever leaves while the money moves hears how it ended', async () => {
  await open('bea');
  await pressText('Pay now');
  await pressText(/ending in 0127/);
  await pressText('Review payment');
  orderMisbehaviour({ operation: 'getQuickPayConfirmation', slow: 1000, once: true });
  await fireEvent.press(await shown('Pay $27.40 today'));
  await shown('We’re sending your payment');
  await press(screen.getByLabelText('Back'));
  await pressText('Leave');
  await shown('How much do you want to pay?');
  await shown(/^Your bank didn’t accept this payment/);
  await pressText('OK');
});

test('whoever opens another plan while the money moves reads not to pay again', async () => {
  const store = await open('bea');
  await pressText('Pay now');
  await pressText(/ending in 0016/);
  await pressText('Review payment');
  orderMisbehaviour({ operation: 'getQuickPayConfirmation', done: true, slow: 2000, once: true });
  await startPress(await shown('Pay $27.40 today'));
  await waitFor(() => expect(taken('bea')).toEqual([27.4]));
  await act(() => {
    store.dispatch(resetMember('contractChange'));
    NavigationService.startWith({ name: 'home' });
  });
  await shown(/^We’re still checking whether your last payment arrived/);
  await pressText('OK');
});

test.each(WAYS_TO_SPOIL)('a balance that comes %s is not taken for a paid bill', async way => {
  await enterHome('emil');
  orderMisbehaviour({ operation: 'getAccountBalances', spoilt: way });
  await act(() => NavigationService.navigate('Payments'));
  await shown('We can’t show what you owe right now');
  behaveWell();
  await pressLast('Try again');
  await shown('$164.90 to pay');
});

test('the amount that the home knows is shown while the plan is slow to tell it again', async () => {
  await enterHome('emil');
  await shown('$164.90');
  orderMisbehaviour({ operation: 'getAccountBalances', silent: true });
  await act(() => NavigationService.navigate('Payments'));
  await shown('$164.90 to pay');
});

test('an amount from before the payment doesn’t come back while the plan is slow to tell the new one', async () => {
  const store = await open('bea');
  await pressText('Pay now');
  await pressText('Review payment');
  orderMisbehaviour({ operation: 'getAccountBalances', status: 503 });
  await pressText('Pay $27.40 today');
  await shown('Your payment arrived');
  await waitFor(() => expect(payment.read(store.getState()).accountBalerror).toBeTruthy());
  orderMisbehaviour({ operation: 'getAccountBalances', silent: true });
  await press(screen.getByLabelText('Back'));
  await shown('Other ways to pay');
  expect(screen.queryByText('$27.40 to pay')).toBeNull();
  await act(() => NavigationService.navigate('home'));
  await shown('Hello, Bea');
  expect(screen.queryByText('$27.40')).toBeNull();
});

test('whoever has written nothing in a form, or has taken it back, isn’t led back to it', async () => {
  const store = await open('bea');
  const kept = () => payment.read(store.getState());
  await pressText('Pay now');
  await pressText('Another amount');
  await waitFor(() => expect(kept().makeAPaymentSnapshot).toHaveProperty('page'));
  await pressText(/^All of it/);
  await waitFor(() => expect(kept().makeAPaymentSnapshot).toBeNull());
  await pressText('Cancel');
  await pressText('Autopay settings');
  await pressText('Turn on autopay');
  await pressText('Add a card or bank account');
  expect(kept().setupAutoPaySnapshot).not.toHaveProperty('page');
});

test('what was typed is there after a session that ended, for the same member alone', async () => {
  const type = async () => fireEvent.changeText(await screen.findByLabelText('Amount in dollars'), '12.34');
  const typed = () => screen.queryByLabelText('Amount in dollars')?.props.value;
  await open('bea');
  await pressText('Pay now');
  await pressText('Another amount');
  await type();
  await act(() => new Promise(resolve => setTimeout(resolve, 800)));
  await screen.unmount();

  await open('ada');
  await pressText('Pay now instead');
  await shown('What do you want to pay with?');
  expect(typed()).toBeUndefined();
  await pressText('Another amount');
  await type();
  await act(() => new Promise(resolve => setTimeout(resolve, 800)));
  await screen.unmount();

  await enterHome('ada');
  await shown('You began a payment. Nothing was paid yet.');
  await pressText('Go back to it');
  await shown('What do you want to pay with?');
  expect(typed()).toBe('12.34');
  await pressText('Cancel');
  await pressText('Leave');
  await pressText('Pay now instead');
  await shown('What do you want to pay with?');
  expect(typed()).toBeUndefined();
});

test('the older form for several payments is there after a session that ended, too', async () => {
  const openForm = async () => {
    await open('emil');
    await pressText('Pay your premium');
    await pressText('Pay another amount');
    return screen.findByLabelText('Amount in dollars');
  };
  await fireEvent.changeText(await openForm(), '12.34');
  await act(() => new Promise(resolve => setTimeout(resolve, 800)));
  await screen.unmount();
  expect((await openForm()).props.value).toBe('12.34');
});

test('from the home it takes two presses to pay the only bill that is due', async () => {
  await enterHome('emil');
  await shown('$164.90');
  await pressText('Pay now');
  await pressText('Pay $164.90 today');
  await shown('Your payment arrived');
  expect(taken('emil')).toEqual([164.9]);
  await pressText('Back to payments');
  await shown('Nothing to pay today');
  await pressText('See your premium');
  await shown('Everything is paid');
  expect(screen.queryByText(/^Pay \$/)).toBeNull();
});

test('a bill opens as its document', async () => {
  await open('ada');
  await pressText('See all');
  await pressText('Bills');
  await press((await screen.findAllByText('View bill'))[0]);
  await shown('Save');
});

test('the bills of one platform are kept among the member’s documents', async () => {
  await open('dina');
  await pressLast('View bill');
  await waitFor(() => expect(NavigationService.getRouteName()).toBe('documentsAndForms'));
  await shown(/bill/i);
});

test('an older page pays several sums with one press, and says of each what became of it', async () => {
  await open('emil');
  await pressText('Pay your premium');
  await pressText('Pay another amount');
  await pressText('Add another payment');
  await pressText('Review payment');
  expect(screen.getAllByText('Enter an amount above $0.00.')).toHaveLength(2);
  for (const [place, amount] of ['20', '30.5'].entries()) {
    await fireEvent.changeText(screen.getAllByLabelText('Amount in dollars')[place] as never, amount);
    await press(screen.getAllByRole('combobox')[place]);
    await press(await screen.findByRole('radio', { name: /6789/ }));
  }
  await pressText('Review payment');
  await pressText('Pay $50.50 today');
  await shown('Your payment arrived');
  expect(taken('emil').sort()).toEqual([20, 30.5]);
  await pressText('Back to payments');
  await shown('$114.40 to pay');
});

test.each([
  ['billPay', 'Pay your premium'],
  ['PaymentsDashboard', 'Which plan is it about?'],
  ['PaymentsDashboard1', 'Choose how to pay'],
  ['AutoPayCX1', 'Autopay is off'],
  ['AutoPayCX1', 'Your employer pays this premium.', 'dina', 1],
  ['InvoiceHistoryCX', 'Sort by'],
  ['OtherWaystoPay', 'Show my barcode'],
  ['PaymentContent', 'By phone'],
  ['PaymentBarcode', 'How it works'],
  ['PaymentBarcode', /^Ahora no hay/, 'hope'],
  ['PaymentsReview', 'Nothing to pay'],
])(
  'the route %s opens its page on the older platform and says "%s"',
  async (route, text, member = 'emil', place = 0) => {
    await enterHome(member, place);
    await act(() => NavigationService.open(route));
    await shown(text);
  },
);
