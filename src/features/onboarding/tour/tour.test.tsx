/*
 * Drives the tour through the signed-in app with simulated answers, and checks the mappers and
 * selectors behind it with hand-built plan data. The first tests sign in as a sample member, open
 * the tour and walk through it by its Continue button; ordered faults spoil chosen calls until
 * `behaveWell` ends them. The later tests draw nothing: small builders make benefit trees, limits
 * and editors' content, which go straight into a mapper or through the store into a selector.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { storeForTest } from '@/app/storeForTest';
import { elementWhere } from '@/components/drawForTest';
import { NavigationService } from '@/navigation/NavigationService';
import type { MemberBenefit } from '@/services/member/benefits';
import type { ContentItem, ContentNode } from '@/services/member/content';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { unboxYourPlan } from '../state';
import { dataMapper, entryOf } from './content';
import { getAfterDeductibleER, getCareCosts, getQuenlarPCP, urgentCareMapper } from './costs/careCosts';
import { getDeductibleINN } from './costs/limits';

// Requires native code.
jest.mock('@/components/video/VideoFrame', () => ({ VideoFrame: 'VideoFrame' }));

// Some tests leave their fault in place when they end, so without this it would spoil the calls of
// the next one.
beforeEach(behaveWell);

/**
 * Waits for the Continue button, so that a test begins with a page that is drawn. The returned app
 * also tells which calls were `asked`.
 */
const open = async (member: string) => {
  const app = await signIn(member);
  await act(async () => NavigationService.navigate('unboxYourPlan', { screen: 'ExploreMyPlan' }));
  await screen.findByText('Continue');
  return app;
};
const goOn = () => press(screen.getByText('Continue'));

/** Continues to the page with this heading. */
async function goTo(heading: string) {
  // The longest tour has 13 pages: the first one, nine in the opening, two on medicines and their
  // tips. The bound ends the walk if the heading never comes.
  for (let pages = 0; pages < 13; pages++) {
    if (screen.queryByText(heading)) return;
    await goOn();
    await act(async () => {});
    // The next round looks without waiting, so a page must be drawn by then. Otherwise the walk
    // could press on past the page it seeks.
    await screen.findAllByRole('heading');
  }
  // Also reached when the heading wasn't found in time: this waits once more, then fails with the
  // heading's name in the message.
  await screen.findByText(heading);
}

/**
 * Matches the label only up to its comma, so the field is found whatever text follows there.
 */
const choose = async (field: string, entry: string) => {
  await press(screen.getByLabelText(new RegExp(`^${field},`)));
  await press(await screen.findByText(entry));
};

test('the calculator tells what care costs at a limit, and forgets it with the next choice', async () => {
  await open('ada');
  await goTo('First you pay, then we share the cost');
  expect(await screen.findByText('$1,500')).toBeOnTheScreen();
  // Nothing has been chosen yet, so pressing must not bring up a result.
  await press(screen.getByText('Calculate'));
  expect(screen.queryByText('You pay about')).toBeNull();

  await choose('The care you need', 'MRI of the knee');
  // Before the deductible is reached, the member pays the full price that the plan has negotiated.
  await choose('You have already paid', 'Nothing yet');
  await press(screen.getByText('Calculate'));
  expect(screen.getByText('$686')).toBeOnTheScreen();
  await choose('You have already paid', 'My $1,500 deductible');
  await press(screen.getByText('Calculate'));
  // 20% of it.
  expect(screen.getByText('$137.20')).toBeOnTheScreen();
  // The choice alone must clear the old result, or $137.20 would stand next to a limit it wasn't
  // calculated for.
  await choose('You have already paid', 'My $6,000 out-of-pocket maximum');
  expect(screen.queryByText('$137.20')).toBeNull();
  await press(screen.getByText('Calculate'));
  expect(screen.getByText('$0')).toBeOnTheScreen();
});

test.each([{ status: 500 }, { spoilt: 'fieldless' }] as const)(
  'costs that come as %p are no $0: they are asked for again',
  async fault => {
    // Ordered before signing in, so that even the first request for the costs meets the fault.
    orderMisbehaviour({ operation: 'getExploreMyPlanInit', ...fault });
    await open('ada');
    await goTo('First you pay, then we share the cost');
    const retry = await screen.findByText('Try again');
    expect(screen.queryByText(/\$0/)).toBeNull();
    // The fault lasts until this call, so it must come before the retry, which would otherwise
    // fail as well.
    behaveWell();
    await press(retry);
    expect(await screen.findByText('$6,000')).toBeOnTheScreen();
  },
);

test('a plan without a deductible says so', async () => {
  await open('carl');
  await goTo('Your plan pays from the first visit');
  expect(await screen.findByText('You pay this first: you have no deductible')).toBeOnTheScreen();
});

test('a film that can’t be played gives way to the topics, and a topic opens its first page', async () => {
  await open('ada');
  const film = await waitFor(() => elementWhere(({ props }) => props.title === 'Your plan in a video'));
  // Plays the part of the native player, which is only a name here. The page answers with an
  // alert, and once the video is given up the introduction with its topics takes the page's place.
  await fireEvent(film, 'event', { kind: 'failed', message: '' });
  await press(await screen.findByText('OK'));
  await choose('Topic', 'Cost of Care');
  expect(await screen.findByText('What a visit costs you')).toBeOnTheScreen();
  await press(screen.getByText('Back'));
  expect(await screen.findByText('Make the most of your plan')).toBeOnTheScreen();
});

test('the next page has come while the member reads the one before it', async () => {
  const { asked } = await open('carl');
  // Two requests for contents while the first page is open: one for that page, one for the page
  // after it.
  await waitFor(() => expect(asked.filter(call => call.includes('/ubyp/contents'))).toHaveLength(2));
  // From here on, no request for contents gets an answer, so the next heading can only come from
  // what was fetched ahead.
  orderMisbehaviour({ operation: 'getUbypPZNContent', silent: true });
  await goOn();
  expect(await screen.findByText('What your plan includes')).toBeOnTheScreen();
});

test('members come back to the page where they left the tour', async () => {
  await open('ada');
  await goTo('What a visit costs you');
  await act(() => NavigationService.navigate('home'));
  await screen.findByText('Hello, Ada');
  await act(async () => NavigationService.navigate('unboxYourPlan', { screen: 'ExploreMyPlan' }));
  expect(await screen.findByText('What a visit costs you')).toBeOnTheScreen();
});

/**
 * The key is what identifies a node. It also serves as the text, since these tests don't look at a
 * node's text.
 */
const node = (
  key: string,
  childBenefit?: MemberBenefit[],
  value?: MemberBenefit['value'],
): MemberBenefit => ({
  label: [{ key, text: key }],
  childBenefit,
  value,
});
/**
 * One network's price: a node without children, whose single value holds both the wording and the
 * amount. The wording's key matters too, as it tells a copay from other kinds of payment.
 */
const price = (network: string, value: string, valueType: string, key: string, text = '') =>
  node(`benefits.groupings.${network}.value`, undefined, [
    { valueKeyText: [{ key, text }], valueAmounts: [{ value, valueType }] },
  ]);
/**
 * The category lies inside a node with the same key, so the prices are three levels below the
 * header.
 */
const urgent = (...prices: MemberBenefit[]) => [
  node('benefits.headers.ems.value', [
    node('benefits.categories.ucc.value', [node('benefits.categories.ucc.value', prices)]),
  ]),
];
/**
 * The data goes in by the same action as a real answer, so selectors read it in the shape that the
 * reducer gives it.
 */
const stateWith = (data: object) => {
  const { store } = storeForTest(async () => ({ ok: true, status: 200, data: {} }));
  store.dispatch(unboxYourPlan.actions.exploreMyPlanInitSuccess({ data }));
  return store.getState();
};

const COPAY = 'benefitstext.copay';

// After the prices come the expected cost, its text and the amount after the deductible. Whole
// dollars stay short, as in $60, but 24.5 becomes $24.50. In the last row the cost is known, yet
// its key names no share, so the amount after the deductible is null.
test.each([
  ['a copay', [price('in', '60', 'currency', COPAY, '$60 copay')], '$60', '$60 copay', '$60'],
  ['cents', [price('in', '24.5', 'currency', COPAY)], '$24.50', '', '$24.50'],
  ['a share', [price('in', '20', 'percent', 'benefitstext.deductiblecoins', '20%')], '20%', '20%', '20%'],
  [
    'the last of two tiers, and nothing of other networks',
    [
      price('in', '20', 'currency', COPAY),
      price('in', '40', 'currency', COPAY),
      price('out', '99', 'currency', COPAY),
    ],
    '$40',
    '',
    '$40',
  ],
  [
    'a most',
    [price('in', '5', 'currency', 'benefitstext.ostrelcmaxpayment', 'OSTRELC 5')],
    'OSTRELC 5',
    null,
    '$5',
  ],
  ['another type', [price('in', '5', 'visits', COPAY, '5 visits')], null, null, null],
  ['a text that is no share', [price('in', '5', 'currency', 'benefitstext.other')], '$5', '', null],
])('urgent care with %s', (_what, prices, uccCost, uccText, afterDeductible) => {
  const memberBenefit = urgent(...prices);
  // The tree has no emergency room category, so that cost must stay null and not borrow the urgent
  // care price.
  expect(urgentCareMapper({ memberBenefit })).toMatchObject({ uccCost, uccText, emergencyCost: null });
  expect(getAfterDeductibleER(stateWith({ benefits: { memberBenefit } }))).toBe(afterDeductible);
});

test('what the plan doesn’t tell is not known', () => {
  // The mapper names each field and sets it to null, whereas the selectors below give undefined
  // while the store has no benefits.
  expect(urgentCareMapper({})).toEqual({
    uccCost: null,
    uccText: null,
    emergencyCost: null,
    emergencyText: null,
  });
  expect(getCareCosts(stateWith({}))).toEqual({ urgentCare: undefined, emergencyRoom: undefined });
  expect(getQuenlarPCP(stateWith({}))).toBeUndefined();
});

const OTHER_LIMIT = { key: 'deductible.familyDeductible', data: [{ key: 'deductible.familyDeductibleINN' }] };
const own = (key: string, deductibleAmount: string) => ({
  key: 'deductible.individualDeductible',
  data: [{ key, deductibleAmount }],
});

// Null means that limits came but none is the individual one in the network. Undefined means that
// there are no limits at all.
test.each([
  ['only other limits', [OTHER_LIMIT], null],
  ['none outside of the network', [own('deductible.individualDeductibleOON', '9')], null],
  [
    'its own, whatever case',
    [own('deductible.INDIVIDUALdeductibleINN', '800.00')],
    { deductibleAmount: '800.00' },
  ],
  ['nothing', [], undefined],
])('a plan that tells %s', (_what, deductibles, expected) => {
  // The plan info is there in each row, but must not stand in for a missing limit.
  const root = stateWith({ accumulators: { deductibles }, benefits: { planInfo: { healthDEDINN: '500' } } });
  const found = getDeductibleINN(root);
  // Null and undefined must be told apart, so they are compared exactly; `toMatchObject` only
  // takes objects.
  if (expected) expect(found).toMatchObject(expected);
  else expect(found).toBe(expected);
});

const words = (text: string): ContentNode => ({ text });
const inside = (tag: string, ...texts: string[]): ContentNode => ({ tag, child: texts.map(words) });
/**
 * One card with one block inside. The class of that block decides how the mapper reads it.
 */
const written = (className: string, ...child: ContentNode[]): ContentItem[] => [
  { name: 'card_1', visible: true, body: { child: [{ attr: { class: className }, child }] } },
];

// A sentence keeps its parts in order. Read as a plain list, the same records give only "two", the
// first text inside the tag. Points take their icon from their own class, or null if they have
// none.
test.each([
  ['one text', written('content1', words('Alone')), false, 'Alone'],
  [
    'a sentence around an emphasis',
    written('content1', words('First part'), inside('em', 'two', 'texts'), words('last part')),
    false,
    ['First part', 'two', 'texts', 'last part'],
  ],
  [
    'the same as a plain list',
    written('content1', words('First part'), inside('em', 'two', 'texts'), words('last part')),
    true,
    ['two'],
  ],
  [
    'points',
    written('content1', { ...inside('li', 'A'), attr: { class: 'Pill' } }, inside('li', 'B')),
    false,
    [
      { svgIcon: 'Pill', text: 'A' },
      { svgIcon: null, text: 'B' },
    ],
  ],
  ['a class that nobody knows', written('footer', words('Alone')), false, undefined],
])('the editors write %s', (_what, records, isPlain, content) => {
  expect(entryOf(dataMapper(records, isPlain), 'card_1').content).toEqual(content);
});

// "ok" comes last but is too short to count, so the longer text before it is kept.
test('the last bold and the last long text stand for a whole page', () => {
  const page = dataMapper(
    written('content1', inside('b', 'Doctors'), words(' of your network'), words('ok')),
  );
  expect(page).toMatchObject({ descOne: 'Doctors', descTwo: ' of your network' });
});
