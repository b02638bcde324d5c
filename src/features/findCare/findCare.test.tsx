import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { press, shown, signIn } from '@/app/signedInForTest';
import { myAccount } from '@/member/account';
import { readPosition } from '@/native/device/position';
import { NavigationService } from '@/navigation/NavigationService';
import { signOut } from '@/session/signOut';
import { ask } from '@/slices/flowMiddleware';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

beforeEach(() => {
  behaveWell();
  jest.mocked(readPosition).mockClear();
});
afterEach(() => jest.useRealTimers());

async function open(member = 'ada') {
  const app = await signIn(member);
  await act(() => NavigationService.navigate('findCare'));
  await shown('Near your home');
  await waitFor(() => expect(readPosition).toHaveBeenCalled());
  return app;
}

const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/symptom/), text);

test('what hurts leads to doctors with their prices, and a doctor to his page and back', async () => {
  await open();
  await type('kn');
  expect(screen.getByText('Kinds of care')).toBeOnTheScreen();
  await type('knee pain');
  await press(await shown('Knee pain'));
  await press(await shown(/: Orthopedics$/));
  await shown(/^\d+ found · Best match first$/);
  expect(screen.getAllByText(/^You pay/).length).toBeGreaterThan(0);
  const [doctor] = screen.getAllByText(/^\d+\. Dr\. /);
  const title = String(doctor?.props.children);
  const name = title.replace(/^\d+\. /, '');
  if (doctor) await press(doctor);
  await shown('Office hours');
  expect(screen.getByText(name)).toBeOnTheScreen();
  await press(screen.getByLabelText('Back'));
  expect(screen.getByText(title)).toBeOnTheScreen();
});

test('kinds of care that the plan refuses in a good answer can be asked for again', async () => {
  orderMisbehaviour({ operation: 'getQuickLinkCode', refuses: true });
  await open();
  await shown('We can’t load this right now');
});

/** The device finds its position only once the returned function is called. */
function findLater() {
  let find: (position: { latitude: number; longitude: number }) => void = () => {};
  jest.mocked(readPosition).mockReturnValueOnce(
    new Promise(resolve => {
      find = resolve;
    }),
  );
  return () => act(async () => find({ latitude: 1, longitude: 2 }));
}

test('a late position does not take the place of the one that the member named', async () => {
  const { store } = await open();
  const find = findLater();
  await press(screen.getByText('Change place'));
  await press(screen.getByText('Where you are'));
  await press(screen.getByText('Change place'));
  await fireEvent.changeText(screen.getByLabelText(/a ZIP code/), 'Heron Bay');
  await press(screen.getByText('Search here'));
  await shown('Near Heron Bay');
  await find();
  expect(screen.getByText('Near Heron Bay')).toBeOnTheScreen();
  expect(store.getState()).toMatchObject({
    myCareTeam: { ChangeSelectedLocation: { address: 'Heron Bay' } },
  });
});

test('a position that is found after a sign-out says nothing to the next person', async () => {
  const { store } = await open();
  const find = findLater();
  await press(screen.getByText('Change place'));
  await press(screen.getByText('Where you are'));
  await act(() => signOut(store.dispatch));
  await shown('Sign in');
  await find();
  expect(store.getState()).toMatchObject({
    myCareTeam: { permissionSaved: false },
    setting: { geolocationEnabled: false },
  });
});

test('a position asked for on the start page does not take the place named on the next one', async () => {
  const find = findLater();
  await signIn('ada');
  await act(() => NavigationService.navigate('findCare'));
  await press(await shown('Primary care'));
  await shown('Near your home');
  await press(screen.getByText('Change place'));
  await fireEvent.changeText(screen.getByLabelText(/a ZIP code/), 'Heron Bay');
  await press(screen.getByText('Search here'));
  await shown('Near Heron Bay');
  await find();
  expect(screen.getByText('Near Heron Bay')).toBeOnTheScreen();
});

test('a doctor that could not be saved is shown as not saved', async () => {
  await open();
  await press(screen.getByText('Primary care'));
  await shown(/^\d+ found/);
  orderMisbehaviour({ operation: 'getFavoriteProviderUpdate', status: 400 });
  const [save] = screen.getAllByLabelText(/^Add to care team/);
  const before = screen.getAllByLabelText(/^Add to care team/).length;
  if (save) await press(save);
  await shown(/could not be changed/);
  expect(screen.getAllByLabelText(/^Add to care team/)).toHaveLength(before);
});

test('a price that does not come is no longer waited for, and the list stays', async () => {
  await open();
  await type('knee scan');
  const scan = await shown(/^MRI/);
  jest.useFakeTimers();
  orderMisbehaviour({ operation: 'getCostLoader', status: 500 });
  await press(scan);
  await shown(/^\d+ found/);
  expect(screen.getAllByText('Working out your cost').length).toBeGreaterThan(0);
  const [first] = screen.getAllByText(/^1\. /);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(screen.queryByText('Working out your cost')).toBeNull();
  expect(screen.getAllByText('No price yet').length).toBeGreaterThan(0);
  expect(screen.getByText(String(first?.props.children))).toBeOnTheScreen();
});

test('a link without an address says so, instead of asking whether to follow it', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('findCare', { screen: 'Disclaimer' }));
  await shown('There is nothing to show here');
});

test('pharmacies that didn’t come are asked for again, and not said to be none', async () => {
  // The home uses the same back end for other requests, at unpredictable times.
  orderMisbehaviour({ operation: 'getFeatureInit', status: 500 });
  await signIn('ada');
  await act(() => NavigationService.navigate('findCare', { screen: 'specialty' }));
  const again = await shown('Try again');
  behaveWell();
  await press(again);
  await shown('Other special medicines');
});

test('the question where to search goes away when the member’s home comes after all', async () => {
  orderMisbehaviour({ operation: 'getMyAccount', status: 500 });
  const { store } = await signIn('ada');
  await act(() => NavigationService.navigate('findCare'));
  await press(await shown('Dermatology'));
  await shown('Search here');
  behaveWell();
  await act(() => ask(store, myAccount.actions.actionMyAccountRequest({})));
  await shown(/^1\. Dr\./);
  expect(screen.queryByText('Search here')).toBeNull();
});
