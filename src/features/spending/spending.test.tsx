/*
 * Runs the whole app against the sandbox and checks what members read on the spending pages. A
 * test signs a member in, opens the route deductibles and then presses tabs and options as the
 * member would. Faults, held answers and replaced answers are set up before the step that sends
 * the request, as they would otherwise miss it. Expected amounts are either written out or taken
 * from the sandbox's own data, so that the pages must agree with it.
 */
import { act, screen } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { holdClock } from '@/app/clockForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { formatMoney } from '@/format/money';
import { NavigationService } from '@/navigation/NavigationService';
import { changeFlags } from '../../../sandbox/members/openPlan';
import { accumulatorsOf } from '../../../sandbox/members/spending/spendingOf';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

// Some faults are ordered without "once", so they must not last into the next test.
beforeEach(behaveWell);

const tab = (name: string) => screen.getByRole('tab', { name });

/**
 * The box is found by the beginning of its name, so the rest of the name may vary.
 */
async function choose(title: string, option: string) {
  await press(screen.getByRole('combobox', { name: new RegExp(`^${title}`) }));
  await press(screen.getByRole('radio', { name: option }));
}

/** The amount that the plan counts toward a limit, according to its other pages. */
const spent = (contract: string, group: string) =>
  accumulatorsOf(contract, '01').find(({ key }) => key === group)?.data?.[0]?.amountSpent;
/**
 * The backslash before the amount escapes its dollar sign, which would otherwise mean the end of
 * the text.
 */
const courseTo = (amount?: string) => new RegExp(`from \\$0\\.00 to \\${formatMoney(amount)}`);

/**
 * Returns the back end so that a test can hold its answers once the page is open.
 */
async function open(member: string, params?: object) {
  const backEnd = await signIn(member);
  await act(() => NavigationService.navigate('deductibles', params));
  return backEnd;
}

test('each person sees how much is left, inside the network and outside', async () => {
  holdClock('12-20');
  await open('ada');
  await shown('spent of $3,000');
  await press(tab('Ada'));
  await shown('spent of $1,500');
  // Ada's deductible costs are 1,125, as the test on the course of the year expects, and 1,500
  // less 1,125 is 375.
  await shown(/^\$375 left/);
  await shown('7 of 30 visits');

  await press(tab('Ben'));
  await shown(/^All paid\..* You pay 20% of the price\.$/);
  await choose('Network', 'Out-of-network');
  await shown('spent of $4,500');
  await shown(/^There is none here/);
});

test('amounts that arrive late never stand under another name', async () => {
  holdClock('12-20');
  const { hold } = await open('ada');
  await shown('spent of $3,000');
  // The hold must be in place before the press, which sends the request for Ben.
  const answerForBen = hold('POST /benefits/accumulators');
  await press(tab('Ben'));
  // While Ben's answer is pending, the family's amounts must not stand under his name.
  expect(screen.queryByText(/^spent of/)).toBeNull();
  await press(tab('Cleo Marguerite'));
  await shown(/^\$375 left of the family’s deductible/);
  await shown('$0');
  await act(async () => answerForBen());
  // An overwritten amount would show only after the late answer has been handled, so the test
  // waits a moment before it looks again.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(screen.getByText('$0')).toBeOnTheScreen();
});

test.each([
  ['carl', [/^There is none: the plan pays/, /^You have none\. Your plan pays what Medicare leaves/]],
  ['fay', [/^There is none: the plan pays/, /^Reached\. .* Bea still pays a part for medicine/]],
])('the edges of a plan: %s', async (member, texts) => {
  holdClock('12-20');
  await open(member);
  for (const text of texts) await shown(text);
});

test('who may not see the amounts is told so, and a failure can be tried again', async () => {
  orderMisbehaviour({ operation: 'getAccumulators', status: 500, once: true });
  await open('ada');
  await shown('Try again');
  // The first fault is used up by now. This one meets the second attempt, and 451 must read as a
  // refusal instead of another failure.
  orderMisbehaviour({ operation: 'getAccumulators', status: 451 });
  await pressText('Try again');
  await shown('You can’t see this');
});

// The subscriber's request doesn't need the list: useAccumulators sends it with an empty question
// if no person is known.
test.each([{ status: 500 }, { status: 204 }, { spoilt: 'empty' }, { spoilt: 'nulls' }] as const)(
  'without a good list of the people on the plan (%j) the member still sees their own amounts',
  async fault => {
    orderMisbehaviour({ operation: 'getAccumulatorsInit', ...fault });
    await open('ada');
    await shown(/left of the deductible$/);
    expect(screen.queryByText('Try again')).toBeNull();
  },
);

test('a spouse doesn’t read the subscriber’s amounts as her own while the list of people is missing', async () => {
  holdClock('12-20');
  forgetAll();
  changeFlags(memoryOf({ userId: 'dina' }), { touAccepted: true });
  await enter((await openApp()).store, 'dina');
  await pressText('Sample Group PPO');
  await pageIs('home');
  // Ordered only after the home page is reached, so that it meets the request of the spending
  // page. Without the list, a member who isn't the subscriber has no question to ask, so no
  // amounts can appear.
  orderMisbehaviour({ operation: 'getAccumulatorsInit', status: 500, once: true });
  await act(() => NavigationService.navigate('deductibles'));
  await shown('Try again');
  expect(screen.queryByText(/^spent of/)).toBeNull();
  await pressText('Try again');
  await shown(/^\$390 left/);
});

test('a limit on visits is told without a count, and a limit of none isn’t left out', async () => {
  const { refuse } = await signIn('ada');
  const planVisits = [
    { visitName: 'Physical therapy', visitsCnt: '', maxVisits: '30' },
    { visitName: 'Acupuncture', visitsCnt: '0', maxVisits: '0' },
    { visitName: 'Nurse at home', visitsCnt: '2', maxVisits: '' },
  ];
  // With status 200, this replaces the answer with the given body. It keeps the sandbox's
  // deductibles, so only the visits differ. It has to come before the page opens, which is why the
  // test doesn't use open().
  refuse('POST /benefits/accumulators', 200, {
    data: { deductibles: accumulatorsOf('C1001', '01'), planVisits },
  });
  await act(() => NavigationService.navigate('deductibles'));
  for (const count of ['30 visits a year', 'None', '2 so far']) await shown(count);
});

test('the course of the year keeps to the chosen person, and leads to a claim', async () => {
  holdClock('12-20');
  await open('ada');
  await pressText('See your spending in detail');
  await shown(courseTo(spent('C1001', 'deductible.familyOOPmax')));
  await press(tab('Ada'));
  // Kept for later, to check that the same course returns after a change of costs and network.
  const ownCosts = courseTo(spent('C1001', 'deductible.indOOPmax'));
  await shown(ownCosts);
  await choose('Costs', 'Deductible costs');
  await shown(courseTo('1125.00'));
  await choose('Costs', 'Out-of-pocket costs');
  await choose('Network', 'Out-of-network');
  await shown(/from \$0\.00 to \$180\.00/);
  await choose('Network', 'In-network');
  await shown(ownCosts);

  await press(tab('Table'));
  // Goes to Ada's last page, where the button for the next one is gone.
  for (;;) {
    const next = screen.queryByLabelText('Next page');
    if (!next) break;
    await press(next);
  }
  // Ben has fewer payments, so instead of her page, his last one is shown.
  await press(tab('Ben'));
  // The \1 repeats the first number, so "Page 2 of 2" matches but "Page 1 of 2" doesn't.
  await screen.findByLabelText(/^Page (\d) of \1$/);
  expect(screen.queryByLabelText('Next page')).toBeNull();

  await press(tab('Ada'));
  await pressText('Doctor visits');
  const [latest] = await screen.findAllByText(/See the claim$/);
  await press(latest);
  await shown(/^Harbor Family Practice · /);
});

test('the newest generation adds the editors’ tips, and keeps the person while another page is open', async () => {
  holdClock('12-20');
  await open('ada', { originalKey: 'accumwiseDeductibles' });
  await shown('Your family’s spending');
  // Visits are shown for a person, not for the family.
  expect(screen.queryByText('Physical therapy')).toBeNull();
  await press(tab('Ben'));
  await shown('1 of 30 visits');
  expect(screen.queryByText('Nurse at home')).toBeNull();
  await pressText('View more');
  await shown('Nurse at home');
  await pressText('Pharmacy spending');
  await press(tab('Pay less'));
  await shown('Compare pharmacies');
  await press(screen.getByLabelText('Back'));
  await shown('Ben’s spending');
  // The list was opened with "View more" before the other page, and must still be open on the way
  // back.
  await shown('Nurse at home');
});

test.each([
  ['fay', /^No\. Medicare sets another yearly limit/, /deductible is met/],
  ['carl', /^Not from the pharmacy/, /in your network/],
])('%s learns what holds for medicines in a plan of this kind', async (member, told, untrue) => {
  await open(member, { originalKey: 'accumwiseDeductibles' });
  // Waits until the page has its content. On a page that is still loading, the check for the
  // untrue text would pass without proving anything.
  await shown('Does a bill look wrong?');
  expect(screen.queryByText(untrue)).toBeNull();
  await pressText('Pharmacy spending');
  await shown(told);
});

test('a link that carries a bare text opens what the member usually sees', async () => {
  await signIn('ada');
  // The parameter is a string instead of an object, so it has no originalKey to choose a layout
  // by.
  await act(() => NavigationService.open<string>('deductibles', '/planActivity'));
  await shown('spent of $3,000');
  expect(tab('Home')).toBeOnTheScreen();
});

test('members of the older platform see each limit on a tab', async () => {
  holdClock('12-20');
  await open('emil', { originalKey: 'planBreakdown' });
  // The two texts fit a limit of $2,000: 2,000 less 875 is 1,125, which is 56.25% of it.
  await screen.findByLabelText('$875 Remaining');
  await shown('56.25% Paid');
  await press(tab('Family out-of-pocket maximum'));
  await shown('$15,000');
  await shown(formatMoney(spent('C1005', 'deductible.familyOOPmax')) ?? '');
});
