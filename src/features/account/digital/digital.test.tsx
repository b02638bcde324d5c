/*
 * Runs the digital account screens against the sandbox, from sign-in to the texts that a member
 * sees. The tests cover the attention lines on the cards, stopping an app after a refusal, and
 * switching between tabs. Each one signs in before it opens the menu.
 */
import { act, screen } from '@testing-library/react-native';
import { press, shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { accountOf } from '../../../../sandbox/account/books';
import { memberOf } from '../../../../sandbox/members/accounts';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

// Clears misbehaviour ordered by an earlier test, so a refusal can't leak into the next one.
beforeEach(behaveWell);

const openMenu = () => act(() => NavigationService.navigate('myAccount', { layout: 'digital' }));

test('a card says what waits behind it, for as long as it waits', async () => {
  await signIn('ada');
  const ada = memberOf('ada');
  const email = ada && accountOf(ada).contacts.find(({ type }) => type === 'email');
  // Changes the sandbox account before the menu opens, so that the app loads an unconfirmed
  // address.
  if (email) email.verified = false;
  await openMenu();
  await shown('Your letters still come on paper.');
  await shown('Your email isn’t confirmed yet.');
});

test('an app is stopped by one press, and stays where the plan goes on sharing', async () => {
  await signIn('ada');
  await openMenu();
  await press(await shown('Apps that read your data'));
  // Only the first deletion is refused, so the same button succeeds on its second press.
  orderMisbehaviour({ operation: 'deleteThirdPartyApps', refuses: true, once: true });
  await press(await screen.findByLabelText('Remove: Larkstep'));
  await shown(/Nothing was changed/);
  await press(screen.getByLabelText('Remove: Larkstep'));
  // Waiting for the other app first proves that the list is on screen when the absence of the
  // stopped one is checked.
  await screen.findByText('Ledgerleaf:');
  expect(screen.queryByText('Larkstep:')).toBeNull();
});

test('what lies in a category stands side by side', async () => {
  await signIn('ada');
  await openMenu();
  await press(await shown('Personal information'));
  await shown('How we reach you');
  await press(screen.getByRole('tab', { name: 'Dependents' }));
  await shown('Accounts for your family');
});
