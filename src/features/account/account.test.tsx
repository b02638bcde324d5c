import { act, screen, waitFor } from '@testing-library/react-native';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { dashboard } from '@/member/dashboard';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

beforeEach(behaveWell);

async function open(member: string, ...params: Parameters<typeof NavigationService.navigate<'myAccount'>>) {
  const app = await signIn(member);
  await act(() => NavigationService.navigate(...params));
  return app;
}

test('each line of the menu leads where it says, and the way back to the menu', async () => {
  await open('ada', 'myAccount');
  await shown('Sample HMO · Member ID KX1001');
  await pressText('Personal information');
  await shown('Contact information');
  await press(screen.getByLabelText('Back'));
  await pressText('Caregivers');
  expect(navigationRef.getCurrentRoute()?.name).toBe('caregiver');
});

test('without its menu, the account still says whose it is, and lets them out', async () => {
  orderMisbehaviour({ operation: 'getFeatureInit', status: 500 });
  await open('ada', 'myAccount');
  await shown('Try again');
  expect(screen.getByText('Ada Sample')).toBeOnTheScreen();
  await pressText('Sign out');
  expect(navigationRef.getCurrentRoute()?.name).toBe('login');
});

test('the way to Spanish is written in Spanish, and back in English', async () => {
  const { store } = await open('ada', 'myAccount');
  await pressText('Settings');
  // Until the plan has saved the new language, the texts that it sends stay in English, including consents.
  orderMisbehaviour({ operation: 'updateLanguage', status: 500, once: true });
  await press(screen.getByRole('switch', { name: /¿Prefiere español\?/ }));
  await shown('Hola, Ada');
  await waitFor(() => expect(dashboard.read(store.getState()).config?.flags.isEnglish).toBe(false));
  await act(() => NavigationService.navigate('myAccount'));
  await pressText('Configuración');
  await shown(/Prefer English\?/);
});
