import { act, screen } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, signIn } from '@/app/signedInForTest';
import { myCareTeam } from '@/care/state';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

beforeEach(behaveWell);

async function follow(...steps: string[]) {
  const app = await signIn('ada');
  await act(() => NavigationService.navigate('findCare'));
  await screen.findByText('Near your home');
  for (const step of steps) await press(await screen.findByText(step));
  return app;
}

test.each([
  {
    steps: ['Mental health', 'Therapists and psychiatrists', 'Psychiatry'],
    search: { categoryCode: '12', subCategoryCode: 'P02' },
  },
  {
    steps: ['Mental health', 'Therapists and psychiatrists', 'Show all'],
    search: { categoryCode: 'MHP', subCategoryCode: null },
  },
  {
    steps: ['Hospitals, labs and imaging', 'Labs and tests'],
    search: { categoryCode: '04', subCategoryCode: null },
  },
])('$steps finds such providers', async ({ steps, search }) => {
  const { store } = await follow(...steps);
  await screen.findByText(/^[1-9]\d* found/);
  expect(store.getState()).toMatchObject({ myCareTeam: { actionEpsFindCareRequest: search } });
});

test('who cannot be told the types still finds them all', async () => {
  orderMisbehaviour({ operation: 'getSubCategoryCode', status: 500 });
  await follow('Specialists', 'Eye care');
  await screen.findByText('Try again');
  await press(screen.getByText('Show all'));
  await screen.findByText(/^[1-9]\d* found/);
});

test('medicines by mail have a page instead of a place on the map, which the member opens after a notice', async () => {
  await follow('Pharmacies', 'Home delivery pharmacy', 'Order medicines by mail');
  await screen.findByText('Medicines by mail');
  expect(await screen.findByText('Terms of use')).toBeOnTheScreen();
});

test('who has never looked for such help can read what it is like', async () => {
  await follow('Mental health', 'Therapists and psychiatrists', 'What to expect there');
  await screen.findByText(/^You talk in private/);
});

test('who looks for a primary care doctor can change theirs in the care team', async () => {
  await follow('Primary care', 'See your care team');
  await screen.findByTestId(/myCareTeam$/);
});

test('where the plan names no kinds of mental health care, links to it offer no other care, and keep the choice of video', async () => {
  const { store } = await signIn('ada');
  await act(() => NavigationService.navigate('findCare', { layout: 'redesign', screen: 'behavioralHealth' }));
  const next = await screen.findByText('Continue');
  const kind = { triageCategoryType: 'behavioralHealth', categoryCode: '12' };
  await act(() => void store.dispatch(myCareTeam.actions.actionQuickLinkCodeSuccess({ data: [kind] })));
  await press(screen.getByRole('checkbox', { name: /by video/ }));
  await press(next);
  await screen.findByText('Psychiatry');
  expect(screen.queryByText('Cardiology')).toBeNull();
  expect(screen.getByText('Call 988')).toBeOnTheScreen();
  expect(screen.getByRole('checkbox', { name: /by video/ })).toBeChecked();
});

test('a plan that pays for no mental health care says so, below whom to call', async () => {
  const { store } = await openApp();
  await enter(store, 'dina');
  await press(await screen.findByText(/^Sample Dental/));
  await pageIs('home');
  await act(() => NavigationService.navigate('findCare', { layout: 'redesign', screen: 'behavioralHealth' }));
  await screen.findByText(/not part of your plan/);
  expect(screen.queryByText('Continue')).toBeNull();
});
