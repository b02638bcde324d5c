import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fill, press, pressText, shown, signIn } from '@/app/signedInForTest';
import { myAccount } from '@/member/account';
import { getCommunicationPref } from '@/member/account/preferences';
import { emailCheck } from '@/member/emailCheck';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import type { AccountRules, AddressRight } from '@/services/member/account';
import type { MemberFlags } from '@/services/member/configuration';
import { ask } from '@/slices/flowMiddleware';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { addressWay } from './address/addressRules';
import { postalChoices } from './address/postalChoices';
import { openContacts, person } from './contactForTest';

beforeEach(behaveWell);

async function sendCodeTo(email: string) {
  await press(await screen.findByLabelText('Change: Email'));
  await fill('New email address', email);
  await pressText('Send a code to it');
}

test('a new address counts once its code is right; a wrong code, and a lost answer, change nothing of that', async () => {
  await openContacts('ada');
  const ada = person('ada');
  await sendCodeTo('ada@new.example');
  await fill('6-digit code', '111111');
  await shown(/That code is not right/);
  expect(ada.contact('email')?.value).toBe('ada@example.com');
  orderMisbehaviour({ operation: 'getVerifyEmailAddressCode', status: 504, done: true, once: true });
  await fill('6-digit code', '123456');
  await shown('ada@new.example is confirmed. Thank you.');
  expect(ada.contact('email')).toMatchObject({ value: 'ada@new.example', verified: true });
  expect(ada.codes()).toHaveLength(1);
  // The old address is notified, because somebody else may have made the change.
  expect(ada.post()).toContainEqual(
    expect.objectContaining({ to: 'ada@example.com', title: 'Your account has a new email address' }),
  );
});

test('a code that has run out, and too many tries, say what to do next', async () => {
  await openContacts('ada');
  await sendCodeTo('ada@new.example');
  const { now } = Date;
  const later = jest.spyOn(Date, 'now').mockImplementation(() => now() + 16 * 60_000);
  await fill('6-digit code', '123456');
  await shown(/That code no longer works/);
  later.mockRestore();
  orderMisbehaviour({ operation: 'getVerifyEmailAddressCode', status: 429 });
  await fill('6-digit code', '123456');
  await shown(/Too many tries/);
});

test('somebody else’s address gets no code, and the old one stays', async () => {
  await openContacts('ada');
  await sendCodeTo('carl@example.com');
  await shown(/can’t be used here/);
  expect(screen.queryByLabelText('6-digit code')).toBeNull();
  expect(person('ada').contact('email')?.value).toBe('ada@example.com');
});

test('a new address is offered as the post writes it, with the flat, and a refused save is told', async () => {
  await openContacts('ada');
  const { book } = person('ada');
  await pressText('Change address');
  await fill('Street address', '14 harbor st');
  await fill('Apartment or unit', 'Apt 4');
  await fill('City', 'linden');
  await fill('ZIP code', '90012');
  await pressText('Check address');
  await press(await screen.findByRole('radio', { name: /14 Harbor Street Apt 4/ }));
  const save = async () => {
    await pressText('Use this address');
    await press(await screen.findByRole('checkbox'));
    await pressText('Save address');
  };
  orderMisbehaviour({ operation: 'getAddressUpdate', status: 400, once: true });
  await save();
  await shown(/wasn’t saved/);
  expect(book.addresses[0]?.addressLine1).toBe('12 Harbor Street');
  await pressText('Use this address');
  await pressText('Save address');
  await shown('Your new address is saved.');
  expect(book.addresses).toMatchObject([{ addressLine1: '14 Harbor Street Apt 4', city: 'Linden' }]);
});

async function agreeTo(title: RegExp, terms: RegExp) {
  await press(await screen.findByRole('switch', { name: title }));
  await fireEvent.scroll(await shown(terms), {
    nativeEvent: {
      contentOffset: { y: 900 },
      layoutMeasurement: { height: 100 },
      contentSize: { height: 1000 },
    },
  });
  await press(await screen.findByRole('checkbox'));
  await pressText('Agree');
}
const agreeToPaperless = () => agreeTo(/Paperless/, /statements and letters in this app/);

test('letters without paper start at once for a confirmed address, also while a new one is being written', async () => {
  await signIn('ada');
  const { name, params } = emailCheck('ada@example.com');
  await act(() => NavigationService.navigate(name, { ...params, isChanging: true }));
  await screen.findByLabelText('New email address');
  await agreeToPaperless();
  await pressText('Done');
  expect(navigationRef.getCurrentRoute()?.name).toBe('home');
  expect(person('ada').book.preferences.find(({ type }) => type === 'EOB')?.optIn).toBe(true);
});

async function changeMobile(asksTwice: boolean) {
  await press(await screen.findByLabelText('Change: Mobile'));
  await fill('New mobile number', '202 555 0199');
  if (asksTwice) await fill('Write it once more', '202 555 0199');
  await pressText('Send a code to it');
}

const PAGES = [
  ['emil', 'emailAndMobileVerification', { data: { type: 'mobile' } }, true],
  ['ada', 'myAccount', { screen: 'myAccountDetailPages', data: { key: 'contactInformation' } }, false],
] as const;

test.each(PAGES)('text messages go on at a new number: %s', async (member, page, params, asksTwice) => {
  const { store } = await signIn(member);
  const texts = person(member)
    .book.preferences.flatMap(({ channels = [] }) => channels)
    .find(({ type }) => type === 'myPlanSms');
  Object.assign(texts ?? {}, { optIn: true });
  await act(() => NavigationService.navigate(page, params));
  await changeMobile(asksTwice);
  await fill('6-digit code', '123456');
  await shown('(202) 555-0199 is confirmed. Thank you.');
  await waitFor(() => expect(texts).toMatchObject({ optIn: true, value: '2025550199' }));
  await waitFor(() =>
    expect(getCommunicationPref(store.getState())).toContainEqual(
      expect.objectContaining({ type: 'myPlanSms', optIn: true, value: '2025550199' }),
    ),
  );
  if (asksTwice) await pressText('OK');
});

test.each(PAGES)(
  'if nobody knows whether they get text messages, %s reads that these may end with a new number, and only then',
  async (member, page, params, asksTwice) => {
    await signIn(member);
    for (const contact of person(member).book.contacts) contact.verified = false;
    orderMisbehaviour({ operation: 'getOptIn', status: 500 });
    await act(() => NavigationService.navigate(page, params));
    await press((await screen.findAllByText('Send me a code')).at(-1));
    await fill('6-digit code', '123456');
    await shown(/ is confirmed. Thank you/);
    expect(screen.queryByText(/may not reach the new number/)).toBeNull();
    await changeMobile(asksTwice);
    await fill('6-digit code', '123456');
    await shown(/may not reach the new number/);
    await pressText('OK');
  },
);

test('who wants letters without paper gets them with the right code, and is back where they came from', async () => {
  const { store } = await signIn('carl');
  const { book } = person('carl');
  for (const contact of book.contacts) contact.verified = false;
  await act(() => ask(store, myAccount.actions.actionMyAccountRequest({})));
  const { name, params } = emailCheck('carl@example.com');
  await act(() => NavigationService.navigate(name, params));
  await agreeToPaperless();
  expect(book.preferences.find(({ type }) => type === 'EOB')?.optIn).toBe(false);
  await pressText('Send me a code');
  await fill('6-digit code', '123456');
  await shown('carl@example.com is confirmed. Thank you.');
  expect(navigationRef.getCurrentRoute()?.name).toBe('home');
  expect(book.preferences.find(({ type }) => type === 'EOB')?.optIn).toBe(true);
});

test.each([true, false])(
  'text messages that the plan refuses for a new number are off, whether they were on (%s) or not',
  async wereOn => {
    await signIn('carl');
    const texts = person('carl')
      .book.preferences.flatMap(({ channels = [] }) => channels)
      .find(({ type }) => type === 'myPlanSms');
    Object.assign(texts ?? {}, { optIn: wereOn });
    await act(() => NavigationService.navigate('emailAndMobileVerification', { data: { type: 'mobile' } }));
    if (!wereOn) await agreeTo(/Text messages/, /five messages a month/);
    await changeMobile(true);
    orderMisbehaviour({ operation: 'getOptInUpdate', status: 400 });
    await fill('6-digit code', '123456');
    await shown(/Nothing was changed/);
    expect(screen.getByRole('switch', { name: /Text messages/ })).not.toBeChecked();
  },
);

test('who confirms a number first can still choose texts instead of letters there', async () => {
  await signIn('carl');
  const { book } = person('carl');
  const getsTexts = () =>
    book.preferences.flatMap(({ channels = [] }) => channels).find(({ type }) => type === 'myPlanSms')?.optIn;
  await act(() => NavigationService.navigate('emailAndMobileVerification', { data: { type: 'mobile' } }));
  await pressText('Send me a code');
  await fill('6-digit code', '123456');
  await shown('(202) 555-0103 is confirmed. Thank you.');
  expect(getsTexts()).toBe(false);
  await agreeTo(/Text messages/, /five messages a month/);
  await waitFor(() => expect(getsTexts()).toBe(true));
  await pressText('Done');
  expect(navigationRef.getCurrentRoute()?.name).toBe('home');
});

test.each<[AddressRight, MemberFlags, string, AccountRules['ruleSet']?]>([
  ['edit', {}, 'form'],
  ['view', {}, 'nobody'],
  ['editLinkOut', {}, 'website'],
  ['onExchangeChangeAddressMessage', { isACA: true }, 'marketplace'],
  ['contactEmployerAddressMessage', { isGroup: true }, 'employer'],
  ['edit', { isMPPorASOGroup: true }, 'nobody'],
  [
    'edit',
    { isMPPorASOGroup: true },
    'form',
    { personalInfo: { contactInfo: { editPrimaryAddress: true } } },
  ],
  ['edit', { isEgwp: true }, 'website'],
])('the right "%s" with %j: %s', (...[mailingAddress, flags, way, ruleSet]) =>
  expect(addressWay({ rules: { addresses: { mailingAddress }, ruleSet }, flags })).toBe(way),
);

test.each([
  ['12 Garden Avenue', 'E', '12 Garden Avenue', '12 Garden Avenue E'],
  ['12 Garden Ave.', 'Apt T', '12 GARDEN AVENUE', '12 GARDEN AVENUE Apt T'],
  ['12 Highway 15', '5', '12 Highway 15', '12 Highway 15 5'],
  ['12 Avenue E', 'E', '12 Avenue E', '12 Avenue E E'],
  ['9 Elm St Apt 4-B', '', '9 Elm Street', '9 Elm Street Apt 4-B'],
  ['9 Elmm St, Apto 5', '', '9 Elm Street', '9 Elm Street Apto 5'],
  ['9 Elm St Apt 2', '', '9 ELM ST APT 2', '9 ELM ST APT 2'],
  // The app can't tell which of these words is the apartment, only the member can.
  ['12 Garden Avenue A', '', '12 N Garden Avenue', undefined],
  ['12 Garden E', '', '12 Garden Avenue', undefined],
  ['15 Park Way Apt 2', '', '15 PARKWAY', '15 PARKWAY Apt 2'],
  ['15 Oak Ridge Road', 'Apt 2', '15 Oakridge Rd', '15 Oakridge Rd Apt 2'],
  ['15 Harbor', 'Suite 4', '15 Harbor St', undefined],
  ['15 Harbor Ste 4', '', '15 Harbor Street', undefined],
  ['15 Harbor St', 'Suite 4', '15 HARBOR ST SUITE 4', '15 HARBOR ST SUITE 4'],
])('%s, flat "%s", which the post calls %s: %s', (addressLine1, addressLine2, AddrLine1, expected) => {
  const entered = { addressLine1, addressLine2, city: 'Linden', state: 'KX', zipCode: '90012' };
  const { recommended } = postalChoices(entered, { AddrLine1, City: 'LINDEN' });
  expect(recommended?.addressLine1).toBe(expected);
});

test('where the post writes an address as the member does, there is nothing to choose', () => {
  const entered = {
    addressLine1: '9 Elm St',
    addressLine2: 'Apt 2',
    city: 'Linden',
    state: 'KX',
    zipCode: '90012',
  };
  const choices = postalChoices(entered, { AddrLine1: '9 ELM ST', City: 'LINDEN' });
  expect(Object.keys(choices)).toEqual(['recommended']);
});

test('what another device has changed is there as soon as the account opens again, or the page says that it is old', async () => {
  await openContacts('ada');
  await shown('ada@example.com');
  const openAgain = async () => {
    await act(() => NavigationService.navigate('home'));
    const data = { key: 'contactInformation' };
    await act(() => NavigationService.navigate('myAccount', { screen: 'myAccountDetailPages', data }));
  };
  Object.assign(person('ada').contact('email') ?? {}, { value: 'ada@new.example' });
  orderMisbehaviour({ operation: 'getMyAccount', status: 500 });
  await openAgain();
  await shown(/out of date: it’s from/);
  expect(screen.getByText('ada@example.com')).toBeOnTheScreen();

  behaveWell();
  // This page doesn't show these.
  orderMisbehaviour({ operation: 'getThirdPartyAppsInfo', status: 500 });
  await openAgain();
  await shown('ada@new.example');
  expect(screen.queryByText(/out of date/)).toBeNull();
});
