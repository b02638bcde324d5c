import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { format } from 'date-fns/format';
import { AppState } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startBackEnd, tokensOf } from '@/app/backEndForTest';
import { holdClock } from '@/app/clockForTest';
import { createStore } from '@/app/store';
import { metrics } from '@/components/drawForTest';
import { showAlert } from '@/components/feedback/showAlert';
import { readDate } from '@/format/readDate';
import { clockIn, PLAN_ZONE } from '@/format/zones';
import { careManagement } from '@/member/careManagement';
import { dashboard } from '@/member/dashboard';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { memberWrote } from '@/slices/actions';
import { memberOf } from '../../../sandbox/members/accounts';
import { writtenDay } from '../../../sandbox/members/days';
import { changeRight } from '../../../sandbox/members/openPlan';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { booksOf } from '../payments/paymentsForTest';
import { SchedulePaymentHistory } from '../payments/state';
import DashboardContainer from './DashboardContainer';

const mockDrawn: unknown[] = [];
jest.mock('@/components/text/AppText', () => {
  const { AppText } = jest.requireActual('@/components/text/AppText');
  return {
    AppText: (props: { children: unknown }) => {
      mockDrawn.push(props.children);
      return <AppText {...props} />;
    },
  };
});

const Stack = createNativeStackNavigator();
const open = jest.spyOn(NavigationService, 'open').mockImplementation(() => {});

beforeEach(() => {
  forgetAll();
  behaveWell();
  open.mockClear();
});

const { requestUserInterstitial, changeSelectedContract, changeSelectedDelegation } = login.actions;
const { contentManagementRequest, initSession } = settings.actions;

/** Waits until all pending requests have been answered. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 30)));
const press = (text: string) => fireEvent.press(screen.getByText(text));

/** Signs a member in and starts the session. `openHome` opens the home, or returns to it. */
async function signIn(member: string, { plan = -1, person = -1 } = {}) {
  const backEnd = startBackEnd();
  const store = createStore(backEnd.send);
  await store.dispatch(contentManagementRequest({ language: 'en' }));
  await storeAccessAndRefreshToken(tokensOf(member), store.dispatch, store.getState());
  await store.dispatch(requestUserInterstitial());
  if (plan >= 0) store.dispatch(changeSelectedContract(plan));
  if (person >= 0) store.dispatch(changeSelectedDelegation(person));
  await store.dispatch(initSession());

  let leave = async () => {};
  const openHome = async (params = {}) => {
    backEnd.asked.length = 0;
    await leave();
    const { unmount } = await render(
      <SafeAreaProvider initialMetrics={metrics}>
        <Provider store={store}>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="home">{() => <DashboardContainer {...params} />}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </Provider>
      </SafeAreaProvider>,
    );
    leave = unmount;
    await settle();
  };
  return { ...backEnd, store, openHome };
}

const ALL = ['Claims', 'My plan', 'For your health', 'Not sure where to go for care?'];

test.each<[string, object, (string | RegExp)[], string[]]>([
  [
    'ada',
    {},
    ['Why was my MRI not paid?', /^\$412\.50 on /, /^Your \d{4} plan is ready$/, ...ALL],
    ['You’re helping', 'Pay now'],
  ],
  ['bea', {}, ['$27.40', 'A nurse will call you', 'Over-the-counter benefits', ...ALL], ['Learn more']],
  ['carl', {}, ['Our phone lines on holidays', ...ALL], ['Pay now', 'A nurse will call you']],
  [
    'dina',
    { plan: 0 },
    [
      '$96.00',
      /^Premiums of 2 plans, due on/,
      'Make a payment',
      'Not right now',
      'Turning 65 soon?',
      'Hard days happen',
      'My Zerozuz',
      ...ALL,
    ],
    ['Pay now'],
  ],
  ['dina', { plan: 1 }, ['Claims', 'Time for your yearly check-up'], ['My plan', 'Make a payment']],
  [
    'emil',
    {},
    [/^Your premium was due on/, '$164.90', 'Claims', 'Your plan next year', 'Tax statements'],
    ['Benefits', 'My plan'],
  ],
  [
    'fay',
    {},
    ['Hello, Fay', 'Bea Sample', 'Make a payment', 'Claims', 'My plan'],
    ['Pay now', 'For your health', 'My Zerozuz', 'Switch contract', 'A nurse will call Bea'],
  ],
  [
    'gus',
    { person: 0 },
    ['You’re helping', 'Ada Sample', 'ID card', 'Benefits', 'Third-Party Data Sharing'],
    ['Pay now', 'My plan', 'For your health'],
  ],
  [
    'gus',
    { plan: 0 },
    [/plan ended on/, 'Claims', 'My plan'],
    ['Third-Party Data Sharing', 'For your health'],
  ],
  ['kay', {}, ['Sign up for Medicare', /^By /, ...ALL], ['Pay now']],
  [
    'hope',
    { plan: 0 },
    ['Hola, Hope', /^\$2\d\d\.\d\d el 1 de /, 'Reclamaciones'],
    ['Mi plan', 'Beneficios', 'Intentar otra vez'],
  ],
])('the home of %s %j', async (member, choice, shown, hidden) => {
  // Next year's plans are offered in the autumn. Gus's plan ended a month before the actual date.
  if (member !== 'gus') holdClock('11-20');
  const { openHome } = await signIn(member, choice);
  await openHome();
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('the home asks once for everything, and shows at once what it held when the member comes back', async () => {
  const { openHome, asked, store } = await signIn('ada');
  await openHome();
  expect(asked).toHaveLength(new Set(asked).size);

  store.dispatch(memberWrote());
  orderMisbehaviour({ operation: '*', slow: 200 });
  await openHome();
  expect(asked).not.toEqual([]);
  for (const text of [/\$412\.50/, ...ALL]) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('news for one part redraws nothing else', async () => {
  const { openHome, store } = await signIn('ada');
  await openHome();
  await act(
    () => void store.dispatch(SchedulePaymentHistory.actions.actionSchedulePaymentHistorySuccess([])),
  );
  mockDrawn.length = 0;
  await act(() => {
    store.dispatch(
      dashboard.actions.accountBalanceSuccess({ planDetails: [{ contractId: 'C1', planAmountDue: 50 }] }),
    );
  });
  expect(mockDrawn).toEqual(['$50.00', 'Pay now']);
});

test('nobody is asked to pay what they have planned to pay', async () => {
  const { openHome } = await signIn('bea');
  const [book] = booksOf('bea');
  const nextScheduledDate = writtenDay(book?.invoices[0]?.due ?? '');
  const planned = {
    paymentScheduleId: 'S1',
    contractId: book?.contractId,
    apoIndicator: 'N',
    amountToPay: 27.4,
  };
  book?.schedules.push({ ...planned, nextScheduledDate });
  await openHome();
  expect(screen.getByText(/^\$27\.40 on /)).toBeOnTheScreen();
  expect(screen.getByText(/^Your payment is scheduled/)).toBeOnTheScreen();
  expect(screen.queryByText('Pay now')).toBeNull();
});

/** The member switches to another app or tab, and back. */
async function lookAway() {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls;
  for (const state of ['background', 'active'] as const)
    for (const [event, listener] of listeners) if (event === 'change') listener(state);
  await settle();
}

test('whoever looks at the home again learns what is to pay now', async () => {
  const { openHome, asked } = await signIn('ada');
  await openHome();
  expect(screen.getByText(/^We’ll collect your premium/)).toBeOnTheScreen();
  const [book] = booksOf('ada');
  // A change on another device.
  if (book) book.schedules = [];
  asked.length = 0;
  await lookAway();
  expect(screen.getByText('Pay now')).toBeOnTheScreen();
  expect(asked).toHaveLength(2);
});

test('a message that doesn’t tell who wrote it is still news', async () => {
  const { openHome, store } = await signIn('ada');
  await openHome();
  const conversations = [{ message: { subject: 'Your new card', read: false } }] as never;
  const { actionMessageCenterNotificationSuccess: tell } = dashboard.actions;
  await act(() => void store.dispatch(tell({ data: { conversations } })));
  expect(screen.getByText('Your new card')).toBeOnTheScreen();
  expect(screen.getByText('New message')).toBeOnTheScreen();
  const own = {
    message: { subject: 'My claim', read: false, from: 'Member', createtimestamp: '2026-12-24' },
  };
  await act(() => void store.dispatch(tell({ data: { conversations: [own] } } as never)));
  expect(screen.getByText('My claim')).toBeOnTheScreen();
  expect(screen.getByText('New message')).toBeOnTheScreen();
});

test('when nothing is new or due, the rows for it say so, and are gone when the member comes back', async () => {
  const { openHome, store } = await signIn('ada');
  await openHome();
  const { accountBalanceSuccess, actionMessageCenterNotificationSuccess } = dashboard.actions;
  const balance = { totalBalanceAmtDue: -25, planDetails: [{ contractId: 'C1001', planAmountDue: -25 }] };
  await act(() => {
    store.dispatch(SchedulePaymentHistory.actions.actionSchedulePaymentHistorySuccess([]));
    store.dispatch(accountBalanceSuccess(balance));
  });
  expect(screen.queryByText(/\$\d+\.\d\d/)).toBeNull();
  expect(screen.getByText('Why was my MRI not paid?')).toBeOnTheScreen();
  await act(
    () => void store.dispatch(actionMessageCenterNotificationSuccess({ data: { conversations: [] } })),
  );
  const rows = ['Nothing to pay today', 'Nothing new'];
  for (const text of rows) expect(screen.getByText(text)).toBeOnTheScreen();
  orderMisbehaviour({ operation: '*', slow: 200 });
  await openHome();
  for (const text of rows) expect(screen.queryByText(text)).toBeNull();
});

test('a helper’s cards name the person whom they are for', async () => {
  const [fay, bea] = ['fay', 'bea'].map(memberOf);
  if (fay && bea) changeRight(fay, bea, 'edit');
  const { openHome } = await signIn('fay');
  await openHome();
  expect(screen.getByText('Yearly health questions for Bea')).toBeOnTheScreen();
});

test('the premium of another plan than the open one names that plan', async () => {
  const { openHome, store } = await signIn('dina', { plan: 2 });
  await openHome();
  const products = [{ displayPlanName: 'Sample Group PPO' }];
  const planDetails = [
    { contractId: 'C1004', planAmountDue: 74.5, products },
    { contractId: 'C1024', planAmountDue: 0 },
  ];
  await act(() => void store.dispatch(dashboard.actions.accountBalanceSuccess({ planDetails })));
  expect(screen.getByText('Sample Group PPO')).toBeOnTheScreen();
});

test('a member whose own doctor leaves the network reads it on the home', async () => {
  const { openHome } = await signIn('bea');
  await openHome();
  expect(await screen.findByText('Choose a new doctor')).toBeOnTheScreen();
});

test('where nothing is to pay, a nurse’s call takes its place on top', async () => {
  const { openHome, store } = await signIn('jo');
  await openHome();
  expect(screen.getByText('A nurse will call you')).toBeOnTheScreen();
  expect(screen.getByText('Add to calendar')).toBeOnTheScreen();

  const today = format(clockIn(PLAN_ZONE), 'yyyy-MM-dd');
  const afternoon = Number(readDate(`${today}T15:00`, PLAN_ZONE));
  const call = { appointmentDate: today, appointmentTime: '9:00 AM' };
  const { actionScheduledCallsSuccess: tell } = careManagement.actions;
  jest.useFakeTimers({ now: afternoon, doNotFake: ['nextTick', 'setImmediate', 'setTimeout'] });
  await act(
    () => void store.dispatch(tell({ data: [{ ...call, appointmentId: '1', phoneNumber: '2025550101' }] })),
  );
  expect(screen.getByText('Did you miss our nurse’s call?')).toBeOnTheScreen();
  expect(screen.getByText('Choose another time')).toBeOnTheScreen();
  jest.useRealTimers();
});

const NO_PREMIUM = 'We can’t show your premium right now.';
const NO_CARDS = 'We can’t show your health tips right now.';
const NO_CALL = 'We can’t show your call with a nurse right now.';

test.each<[string, string[]]>([
  ['getAccountBalances', [NO_PREMIUM]],
  ['getCarouselPage', [NO_CARDS]],
  ['getScheduledCalls', [NO_CALL]],
  ['dashboardAccessRules', []],
  ['getFeatureInit', []],
  ['getDashboardContent', []],
  ['getPlanRenewals', []],
  ['getCarePlanBehavioralHealth', []],
  ['postMedicareOTC', []],
  ['*', [NO_PREMIUM, NO_CARDS, NO_CALL]],
])('while %s fails, the home says what is missing and leads on', async (operation, missing) => {
  const { openHome } = await signIn('bea');
  for (const fault of [{ status: 500 }, { broken: true }]) {
    orderMisbehaviour({ operation, ...fault });
    await openHome();
    expect(screen.queryAllByText(/^We can’t show/).map(({ props }) => props.children)).toEqual(missing);
    expect(screen.queryByLabelText('Loading')).toBeNull();
    await press('Claims');
    expect(open).toHaveBeenLastCalledWith('claims', expect.anything());
  }
});

test('a part that could not come is asked for again, and nothing else is', async () => {
  const { openHome, asked } = await signIn('ada');
  orderMisbehaviour({ operation: 'getCarouselCards', status: 500 });
  await openHome();
  behaveWell();
  asked.length = 0;
  await press('Try again');
  await settle();
  expect(screen.getByText('Time for your yearly check-up')).toBeOnTheScreen();
  expect(asked).toEqual(['GET /careplan/carouselCards for ada']);
});

test('a card that was followed is done with', async () => {
  const { openHome, asked } = await signIn('ada');
  await openHome();
  await press('Find a doctor');
  expect(open).toHaveBeenCalledWith('findCare', expect.anything());
  expect(screen.queryByText('Find a doctor')).toBeNull();
  await settle();
  expect(asked).toContain('PUT /careplan/tasks/checkup for ada');
  await openHome();
  expect(screen.queryByText('Find a doctor')).toBeNull();
});

test.each([
  ['Not right now', 1],
  ['Don’t ask again', 0],
])('after "%s" the first steps stay on the page %d time(s), without the prompt', async (answer, times) => {
  const { openHome } = await signIn('dina', { plan: 0 });
  const closeAlert = showAlert({ message: 'Your message is among your drafts' });
  await openHome();
  expect(screen.queryByText(answer)).toBeNull();
  await act(() => void closeAlert());
  await press(answer);
  await settle();
  await openHome();
  expect(screen.queryByText('Not right now')).toBeNull();
  expect(screen.queryAllByText('Get started with your plan')).toHaveLength(times);
});

test('a quick link opens its destinations, and a link may open another generation', async () => {
  const { openHome } = await signIn('ada');
  await openHome();
  await press('My plan');
  await settle();
  expect(screen.getByText('Claims and bills')).toBeOnTheScreen();
  await openHome({ layout: 'dashboard' });
  expect(screen.getByText('Tax statements')).toBeOnTheScreen();
  await openHome({ layout: 'unknown' });
  expect(screen.getByText('My plan')).toBeOnTheScreen();
});
