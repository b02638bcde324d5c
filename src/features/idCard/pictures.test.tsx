import { act, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('expo-file-system', () => ({
  File: class {
    open = () => ({ readBytesSync: () => Buffer.from('%PDF-1.7'), close: () => {} });
  },
}));
jest.mock('@/themes/metrics', () => ({ ...jest.requireActual('@/themes/metrics'), isTablet: false }));

const hold = (width: number, height: number) =>
  act(() => Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } }));

beforeEach(async () => {
  behaveWell();
  await hold(375, 812);
});

const front = () => screen.findByLabelText('Front of the ID card of Emil Sample');

async function open(member: string) {
  const app = await signIn(member);
  await act(() => NavigationService.navigate('idCard'));
  return app;
}

async function tapTwice() {
  const card = await front();
  await press(card);
  await press(card);
  await act(() => new Promise(resolve => setTimeout(resolve, 250)));
}

test('one tap turns a printed card over, two enlarge it on a phone that is held upright', async () => {
  await open('emil');
  await press(await front());
  await press(await screen.findByLabelText('Back of the ID card of Emil Sample'));
  await tapTwice();
  screen.getByRole('img', { name: 'Front of the ID card of Emil Sample' });
  await pressText('Close');
  expect(screen.queryByText('Close')).toBeNull();
  // The front is still visible.
  await front();

  await hold(812, 375);
  await tapTwice();
  expect(screen.queryByText('Close')).toBeNull();
  await front();
});

test('the document of a health plan is loaded ahead, and not again and again when that fails', async () => {
  orderMisbehaviour({ operation: 'downloadIDCards', status: 500 });
  const { asked } = await open('emil');
  await front();
  const downloads = () => asked.filter(call => call.includes('/documents/idCardBytes'));
  await waitFor(() => expect(downloads()).toHaveLength(1));
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(downloads()).toHaveLength(1);

  behaveWell();
  await pressText('Share or print as PDF');
  await shown('Save');
});

test('the word about a card by mail goes by itself', async () => {
  await open('emil');
  await pressText('Send me a new card by mail');
  await pressText('Send the card');
  await shown('Your new card is on its way');
  await waitFor(() => expect(screen.queryByText('Your new card is on its way')).toBeNull());
});

test('a card that the plan keeps as a document is shown as one, with its numbers to read', async () => {
  const { store } = await openApp();
  await enter(store, 'hope');
  await pressText('Pellar Básico');
  await pageIs('home');
  await act(() => NavigationService.navigate('idCard'));
  await screen.findByLabelText('Frente de la tarjeta de Hope Sample');
  await pressText('Los números como texto');
  await shown('KX1008');
  await pressText('Ver el reverso');
  await shown('Deducible');
});
