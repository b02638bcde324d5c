import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { holdClock } from '@/app/clockForTest';
import { isGone, press, shown, signIn, startPress } from '@/app/signedInForTest';
import { myCareTeam } from '@/care/state';
import { NavigationService } from '@/navigation/NavigationService';
import { carePaths } from '../../../sandbox/care/estimates/carePaths';
import { keep } from '../../../sandbox/care/estimates/kept';
import { providerNamed } from '../../../sandbox/care/providers';
import { memoryOf } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

beforeEach(behaveWell);

const tap = async (text: string | RegExp) => press(await shown(text));
const choose = async (field: RegExp, entry: string) => {
  await press(await screen.findByLabelText(field));
  await tap(entry);
};

async function openBuilder(prepare?: () => void, person?: string) {
  const app = await signIn('ada');
  prepare?.();
  await act(() => NavigationService.navigate('findCare', { screen: 'CostEstimateSOS' }));
  await shown('Near your home');
  if (person) await choose(/^Who needs care/, person);
  await tap('Continue');
  await press(await screen.findByLabelText(/^Get started: Surgery/));
  await tap('Surgery');
  await choose(/^Area/, 'Knee');
  await tap('Continue');
  await choose(/^Type of care/, 'Knee arthroscopy');
  await tap('Continue');
  await shown('1. First visit');
  return app;
}

/** Saves an estimate with each of these doctors, who provide all of its parts. */
function keepEstimates(...doctors: readonly string[]) {
  const path = carePaths.find(({ name }) => name.en === 'Knee arthroscopy');
  for (const [place, doctor] of doctors.entries()) {
    const { key, offices } = providerNamed(doctor);
    const chosen = path?.services.map(one => [one.claimNumber, { key, office: offices[0].key }]) ?? [];
    keep(memoryOf({ userId: 'C1001 P1001' }), path?.id ?? '', {
      name: 'AB'.charAt(place),
      setNo: place + 1,
      chosen: Object.fromEntries(chosen),
    });
  }
}

async function chooseFirstProvider(part: string) {
  await press(screen.getByLabelText(`Add a provider, ${part}`));
  const [first] = await screen.findAllByText('Select this provider');
  if (first) await press(first);
  await screen.findByLabelText(`Change, ${part}`);
}

test('a treatment gets a price once each of its parts has a provider', async () => {
  holdClock('11-20');
  await openBuilder();
  await tap('View estimate');
  expect(screen.getByText(/^Add a provider first for: First visit, The operation/)).toBeOnTheScreen();
  await press(screen.getByLabelText('Add a provider, The operation'));
  expect(screen.getByText(/^Choose in order/)).toBeOnTheScreen();

  for (const part of ['First visit', 'The operation', 'Physical therapy']) await chooseFirstProvider(part);
  // The cost of each part is shown next to it, even before the member opens the total.
  await shown('$45.00');
  await tap('View estimate');
  await shown(/^No price yet for: Physical therapy/);
  await shown(/^This holds until December 31/);
  await tap('Choose somebody with a price');
  await screen.findByLabelText('Change, Physical therapy');

  await tap('View estimate');
  await tap('Selected providers');
  await shown(/^You chose the following/);
});

test('after another choice, no price is shown until the new one is there', async () => {
  const { hold } = await openBuilder();
  for (const part of ['First visit', 'The operation', 'Physical therapy']) await chooseFirstProvider(part);
  await tap('View estimate');
  const total = () => screen.queryAllByText(/^\$/).length;
  await waitFor(() => expect(total()).toBeGreaterThan(0));
  await press(screen.getByLabelText('Back'));

  await press(await screen.findByLabelText('Change, Physical therapy'));
  await press((await screen.findAllByText('Change')).at(-1));
  const others = await screen.findAllByText('Select this provider');
  const answer = hold('POST /pss/fccost/sos/costdigital/costDetail');
  await press(others[1]);
  await screen.findByLabelText('Change, Physical therapy');
  expect(total()).toBe(0);
  await tap('View estimate');
  await isGone('View estimate');
  expect(total()).toBe(0);
  await act(async () => answer());
  await waitFor(() => expect(total()).toBeGreaterThan(0));
});

test('an estimate for a relative counts with their own limits, and no visit is booked for the member', async () => {
  const { store } = await openBuilder(undefined, 'Ben Sample');
  expect(screen.getByText('Knee arthroscopy for Ben')).toBeOnTheScreen();
  await press(screen.getByLabelText('Add a provider, First visit'));
  await tap('Filter and sort');
  await tap('Clear all');
  const [, booksOnline] = await screen.findAllByText('Select this provider');
  await press(booksOnline);
  await press(await screen.findByLabelText('Add a provider, The operation'));
  await shown('The operation for Ben');
  await tap('Select this provider');
  await chooseFirstProvider('Physical therapy');
  await shown('$45.00');
  expect(myCareTeam.read(store.getState()).getSosCostDetailRequest).toMatchObject({ partyId: 'P1001-02' });

  await tap('View estimate');
  await tap('Selected providers');
  await press((await screen.findAllByRole('button', { name: /^Dr\. / }))[0]);
  await shown(/Books visits online/);
  // Ada could only book a visit for herself.
  expect(screen.queryByText('Book a visit')).toBeNull();
});

test('a copy with the name of a deleted estimate has a price of its own outside the network', async () => {
  const { store } = await openBuilder(() => keepEstimates('Dr. Linh Pham', 'Dr. Arjun Banerjee'));
  const seePriceOutside = async () => {
    await tap('View only this estimate');
    await tap('How it adds up');
    await tap('See out-of-network costs');
    await shown('Cost outside the network:');
    return screen.getAllByText(/^\$/)[0]?.props.children;
  };
  await tap('Estimate B');
  const ofDeleted = await seePriceOutside();
  for (let page = 0; page < 3; page++) await press(screen.getByLabelText('Back'));
  await tap('Delete');
  await press((await screen.findAllByText('Delete')).at(-1));
  await shown('Estimate B is deleted.');
  // As after a look at another treatment.
  await act(() => void store.dispatch(myCareTeam.actions.changeUsedNames(['A'])));
  await tap('Copy');
  await shown(/^Estimate B is a copy/);
  expect(await seePriceOutside()).not.toBe(ofDeleted);
});

test('finished estimates are compared without the one that still has open parts', async () => {
  await openBuilder(() => keepEstimates('Dr. Linh Pham', 'Dr. Linh Pham'));
  await tap('New estimate');
  await tap('Compare 3 estimates');
  await shown(/^Estimate C has parts without a provider/);
  await tap('Compare only A and B');
  expect(await shown(/^Your estimates are the same/)).toBeOnTheScreen();
});

test('a late answer opens nothing that the member no longer wants', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('findCare', { screen: 'CostEstimateServiceCategory' }));
  await shown('Lab tests');
  orderMisbehaviour({ operation: 'getSosCodesRequest', slow: 800, once: true });
  const tests = screen.getByText('Lab tests');
  const surgery = screen.getByText('Surgery');
  // Not awaited, so that the second press comes before the answer to the first.
  await act(async () => {
    await fireEvent.press(tests);
  });
  await act(async () => {
    await fireEvent.press(surgery);
  });
  const waitForAnswer = () => act(() => new Promise(resolve => setTimeout(resolve, 1200)));
  await waitForAnswer();
  expect(screen.getByText('Choose an area of the body:')).toBeOnTheScreen();

  orderMisbehaviour({ operation: 'getSosCodesRequest', slow: 800, once: true });
  await choose(/^Area/, 'Knee');
  await startPress(screen.getByText('Continue'));
  await choose(/^Area/, 'Eyes');
  await waitForAnswer();
  expect(screen.getByText('Choose an area of the body:')).toBeOnTheScreen();
});

test('parts of the body that didn’t load aren’t asked for, and another press loads them', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('findCare', { screen: 'CostEstimateServiceCategory' }));
  orderMisbehaviour({ operation: 'getSosSubCategoriesRequest', status: 400, once: true });
  await tap('Surgery');
  await shown('Nothing is lost. Choose again in a moment.');
  expect(screen.queryByText('Continue')).toBeNull();
  await tap('Surgery');
  await shown('Continue');
  await press(screen.getByRole('combobox'));
  await shown('Knee');
});

test('providers that are found late open for no estimate but the one on show', async () => {
  const { hold } = await openBuilder();
  await tap('New estimate');
  const answer = hold('POST /pss/providers/soslookup/preAuth');
  await fireEvent.press(await screen.findByLabelText('Add a provider, First visit'));
  await tap('Estimate A');
  await act(async () => answer());
  expect(await screen.findByText('View only this estimate')).toBeOnTheScreen();
});

test('a choice that is not saved leaves the part open', async () => {
  await openBuilder();
  orderMisbehaviour({ operation: 'saveSOSProvider', status: 400 });
  await press(screen.getByLabelText('Add a provider, First visit'));
  const [first] = await screen.findAllByText('Select this provider');
  if (first) await press(first);
  await shown(/^Your choice wasn’t saved/);
  await press(screen.getByLabelText('Back'));
  expect(await screen.findByLabelText('Add a provider, First visit')).toBeOnTheScreen();
});

test('the hospitals of the chosen doctor can be narrowed, and the estimate is at hand', async () => {
  await openBuilder();
  await chooseFirstProvider('First visit');
  await press(screen.getByLabelText('Add a provider, The operation'));
  await shown(/^These are the hospitals where your doctor works/);
  await tap('See your estimate');
  expect(await screen.findAllByText('Not chosen yet')).toHaveLength(2);
  await press(screen.getByLabelText('Close'));

  await tap('Filter and sort');
  const phone = screen.getByLabelText('Phone number of the office');
  await fireEvent.changeText(phone, '555');
  await tap('Apply');
  expect(await shown(/^Enter all 10 digits/)).toBeOnTheScreen();
  await fireEvent.changeText(phone, '2025550000');
  await tap('Apply');
  await tap('Remove all filters');
  await shown(/^These are the hospitals where your doctor works/);
});

test('a hospital that leaves the estimate with its doctor is named', async () => {
  await openBuilder();
  for (const part of ['First visit', 'The operation']) await chooseFirstProvider(part);
  await press(screen.getByLabelText('Change, First visit'));
  await press((await screen.findAllByText('Change')).at(-1));
  const others = await screen.findAllByText('Select this provider');
  if (others[3]) await press(others[3]);
  await shown(/doesn’t go with the doctor you have now/);
  await chooseFirstProvider('The operation');
  expect(screen.queryByText(/doesn’t go with the doctor/)).toBeNull();
});

test('an estimate is priced as soon as the member turns to another one', async () => {
  const { asked } = await openBuilder();
  const prepared = () => asked.filter(call => call.includes('calculateCost'));
  await tap('New estimate');
  expect(prepared()).toEqual([]);
  await tap('Estimate A');
  await screen.findByLabelText('Add a provider, First visit');
  expect(prepared()).toHaveLength(1);
});

test('a treatment without any part has no price', async () => {
  await openBuilder();
  orderMisbehaviour({ operation: 'getSosSetDefaultsRequest', spoilt: 'empty' });
  await tap('New estimate');
  await shown('Try again');
  expect(screen.queryByText('View estimate')).toBeNull();
  await tap('Estimate A');
  await shown('View estimate');
  expect(screen.queryByText('Compare 2 estimates')).toBeNull();
});

test.each([
  ['Copy', 'postSosCopyEstimate', 0],
  ['Delete', 'getDeleteEstimateRequest', 1],
])('%s: what the plan refuses isn’t told as done', async (way, operation, isAsked) => {
  await openBuilder();
  orderMisbehaviour({ operation, refuses: true });
  await tap(way);
  if (isAsked) await press((await screen.findAllByText('Delete')).at(-1));
  await shown(/^That didn’t work/);
});

test('three estimates at most, and who deletes the last one starts anew', async () => {
  await openBuilder();
  await tap('New estimate');
  await shown('Estimate B');
  await tap('Copy');
  await shown(/^Estimate C is a copy/);
  await tap('New estimate');
  await shown(/^You can keep three estimates/);
  for (const name of ['C', 'B', 'A']) {
    await tap('Delete');
    await shown(new RegExp(`^Delete estimate ${name}`));
    await press((await screen.findAllByText('Delete')).at(-1));
    await shown(`Estimate ${name} is deleted.`);
  }
  expect(await screen.findByLabelText('Add a provider, First visit')).toBeOnTheScreen();
});

describe('when the answer gets lost', () => {
  const lose = (operation: string, isDone = false) =>
    orderMisbehaviour({ operation, status: 504, done: isDone, once: true });

  test.each([
    ['has arrived', true, /^Estimate B is a copy/],
    ['has not arrived', false, /^No answer came/],
  ])('a copy that %s is called so', async (_name, isDone, news) => {
    await openBuilder();
    lose('postSosCopyEstimate', isDone);
    await tap('Copy');
    expect(await shown(news)).toBeOnTheScreen();
    expect(screen.queryAllByText('Estimate B')).toHaveLength(isDone ? 1 : 0);
    if (isDone) return;
    await tap('Try again');
    await shown(/^Estimate B is a copy/);
  });

  test('nothing is claimed while nobody tells', async () => {
    await openBuilder();
    lose('postSosCopyEstimate', true);
    lose('getSosPreCheckSetDefaultsRequest');
    await tap('Copy');
    await shown(/^No answer came/);
    await tap('Try again');
    await shown(/^Estimate B is a copy/);
  });

  test('a choice that has arrived leads back to the estimate', async () => {
    await openBuilder();
    lose('saveSOSProvider', true);
    await chooseFirstProvider('First visit');
  });
});
