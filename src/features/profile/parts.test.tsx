/*
 * Uses the contact and address cards outside the account's pages, as another feature would, in a
 * small navigator of its own. `SetUp` reads the account from the store and gives both cards the
 * same `tell`, which collects the presses in `told`. The test loads the data itself, goes through
 * both forms, and then compares the whole log in order, along with the number that the sandbox has
 * stored.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import { openApp } from '@/app/appForTest';
import { tokensOf } from '@/app/backEndForTest';
import { fill, pressText, shown } from '@/app/signedInForTest';
import { Screen } from '@/components/page/Screen';
import { myAccount } from '@/member/account';
import { dashboard } from '@/member/dashboard';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { ask } from '@/slices/flowMiddleware';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell } from '../../../sandbox/misbehaviour';
import { ContactCard } from './contact/ContactCard';
import { person, pressLabel } from './contactForTest';
import { AddressCard } from './parts';

beforeEach(() => {
  forgetAll();
  behaveWell();
});

/**
 * The list belongs to the module and isn't emptied before a test, so the exact comparison at the
 * end counts on a single test filling it.
 */
const told: unknown[][] = [];
const tell = (...press: unknown[]) => void told.push(press);

/** Another feature that uses the cards, with its own log. */
function SetUp() {
  const account = useSelector((root: object) => myAccount.read(root).myAccountSuccess?.data);
  const mobile = account?.contacts?.find(({ type }) => type === 'mobile');
  // Nothing is drawn until the account is in the store, so the cards have their data from their
  // first render.
  return account ? (
    <Screen>
      <ContactCard kind="mobile" contact={mobile} tell={tell} />
      <AddressCard addresses={account.addresses ?? []} tell={tell} changesEach />
    </Screen>
  ) : null;
}
const { Navigator, Screen: Page } = createNativeStackNavigator();

test('whoever borrows the cards hears each press, in order, and each address has its own form', async () => {
  const { store } = await openApp(
    <NavigationContainer>
      <Navigator>
        <Page name="setUp" component={SetUp} />
      </Navigator>
    </NavigationContainer>,
  );
  // This takes the place of signing in on the screen. Each step waits for the one before: the
  // tokens of `bea` are stored ahead of the requests about the member, and the account comes last,
  // which makes `SetUp` draw the cards.
  await act(async () => {
    await ask(store, settings.actions.contentManagementRequest({ language: 'en' }));
    await storeAccessAndRefreshToken(tokensOf('bea'), store.dispatch, store.getState());
    await store.dispatch(login.actions.requestUserInterstitial());
    await ask(store, dashboard.actions.getConfigRequest());
    await ask(store, myAccount.actions.getAccountConfigRequest());
    await ask(store, myAccount.actions.actionMyAccountRequest({}));
  });
  await pressLabel('Change: Mobile');
  // The field is still empty, so no code goes out, but the press counts. That is why 'save mobile'
  // is in the log twice and 'send mobile' only once.
  await pressText('Send a code to it');
  await fill('New mobile number', '2025550177');
  await pressText('Send a code to it');
  await fill('6-digit code', '123456');
  await shown('(202) 555-0177 is confirmed. Thank you.');

  await pressLabel('Change: Mailing address');
  // With `changesEach`, the card already settles which address is changed, so the form mustn't
  // ask.
  expect(screen.queryByText('Which address is new?')).toBeNull();
  await fill('Street address', '14 Harbor Street');
  await fill('City', 'Linden');
  await fill('ZIP code', '90012');
  await pressText('Cancel');
  await pressLabel('Change: Mailing address');
  // What was typed before 'Cancel' must be gone when the form opens again.
  expect(screen.getByLabelText('Street address').props.value).toBe('');
  await fill('Street address', '14 Harbor Street');
  await fill('City', 'Linden');
  await fill('ZIP code', '90012');
  await pressText('Check address');
  await shown('As the post office writes it');
  // Each entry holds the arguments of one call, so 'save' and 'mobile' become 'save mobile'.
  expect(told.map(press => press.join(' '))).toEqual([
    'edit mobile',
    'save mobile',
    'save mobile',
    'send mobile',
    'check mobile',
    'edit mailingAddress',
    'cancel mailingAddress',
    'edit mailingAddress',
    'save mailingAddress',
    'check mailingAddress',
  ]);
  expect(person('bea').contact('mobile')?.value).toBe('2025550177');
});
