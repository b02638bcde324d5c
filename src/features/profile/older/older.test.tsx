/*
 * Runs the account's `frog` layout against the sandbox, mostly through the labels and texts that a
 * member would use. Most tests sign in through `openAccount`, act on the screen, and then read the
 * page, the sandbox or the store to see what was kept. Failures are ordered for single operations,
 * and `behaveWell` runs before each test so that they don't carry over.
 */
import { act, screen } from '@testing-library/react-native';
import { fill, press, pressText, shown, signIn } from '@/app/signedInForTest';
import { dashboard } from '@/member/dashboard';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/slices/flowMiddleware';
import { changeFlags } from '../../../../sandbox/members/openPlan';
import { memoryOf } from '../../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { forPerson } from '../aboutMe/person';
import { person, pressLabel } from '../contactForTest';

beforeEach(behaveWell);

/**
 * Opens the main page of the account unless another screen is named, and returns the signed-in app
 * so that a test can reach its store.
 */
async function openAccount(member: string, screenOfIt?: string) {
  const app = await signIn(member);
  await act(() =>
    NavigationService.navigate('myAccount', { layout: 'frog', screen: screenOfIt ?? 'myAccount' }),
  );
  return app;
}

test('one address is changed on a page of its own: the post’s spelling is chosen already', async () => {
  await openAccount('emil');
  await pressLabel('Change: Mailing address');
  expect((await screen.findByLabelText('City')).props.value).toBe('Linden');
  await fill('Street address', '14 harbor st');
  // The check fails once, so the same press must work the second time without the address being
  // typed again.
  orderMisbehaviour({ operation: 'getValidateAddress', status: 500, once: true });
  await pressText('Check address');
  await shown(/couldn’t check this address/);
  await pressText('Check address');
  await shown('Which one is right?');
  // No radio button is pressed before this. The stored '14 Harbor Street', instead of the typed
  // '14 harbor st', shows which spelling was chosen.
  await pressText('Use this address');
  await shown('Your new address is saved.');
  expect(person('emil').book.addresses).toMatchObject([{ addressLine1: '14 Harbor Street' }]);
  await screen.findByLabelText('Change: Mailing address');
});

test('an address that is changed elsewhere leads there', async () => {
  const { store } = await signIn('emil');
  // The flags change after the sign-in, so the configuration must be requested again before the
  // page opens. Otherwise the store would still hold the earlier flags.
  changeFlags(memoryOf({ userId: 'emil' }), { isEgwp: true });
  await act(() => ask(store, dashboard.actions.getConfigRequest()));
  await act(() => NavigationService.navigate('myAccount'));
  await pressLabel('Change: Mailing address');
  // It is the plan's own, so nothing warns of another company's page.
  await pressText('Change it on the website');
  expect(NavigationService.getRouteName()).toBe('WebViewPage');
});

test('a billing address is copied with a tick, which goes with the next letter', async () => {
  await openAccount('emil');
  await pressLabel('Change: Mailing address');
  await press(await screen.findByRole('radio', { name: 'Billing address' }));
  // This text is there to be overwritten, which shows that a tick replaces what the member has
  // already typed.
  await fill('Street address', '1 Elm Street');
  const box = () => screen.getByRole('checkbox', { name: 'Same as my mailing address' });
  await press(box());
  expect(screen.getByLabelText('Street address').props.value).toBe('12 Harbor Street');
  expect(box()).toBeChecked();
  // One longer line makes the form differ from the stored address, so the tick goes although
  // nobody pressed the box.
  await fill('Street address', '12 Harbor Street East');
  expect(box()).not.toBeChecked();
});

test('a new e-mail address is written twice there, and a number at home once it is saved', async () => {
  await openAccount('emil');
  await pressLabel('Change: Email');
  await fill('New email address', 'emil@new.example');
  await fill('Write it once more', 'emil@now.example');
  await pressText('Send a code to it');
  await shown(/isn’t the same/);
  // The entries differ by one letter, 'new' and 'now', so no code may have been sent yet.
  expect(person('emil').codes()).toEqual([]);
  // The capital letter shows that case doesn't matter when the two entries are compared.
  await fill('Write it once more', 'Emil@new.example');
  await pressText('Send a code to it');
  await fill('6-digit code', '123456');
  await shown('emil@new.example');
  expect(person('emil').contact('email')).toMatchObject({ value: 'emil@new.example', verified: true });
});

test('somebody answers for a relative, and nothing of it becomes their own', async () => {
  await openAccount('emil');
  await press(await screen.findByRole('link', { name: 'Flora Sample' }));
  await pressLabel('Answer: Race');
  await press(await screen.findByRole('checkbox', { name: 'White' }));
  await pressText('Save');
  await shown('Your answer is saved.');
  await shown('White');
  await pressLabel('Change: We write to Flora in');
  await press(screen.getByRole('combobox'));
  await press(screen.getByRole('radio', { name: 'Spanish' }));
  await pressText('Save');
  await shown('Spanish');

  // Without `memberData`, the same screen shows the member's own answers. Waiting for 'Highest
  // education' first makes sure that 'White' isn't missing only because the page is still loading.
  await act(() => NavigationService.navigate('myAccount', { layout: 'frog', screen: 'race' }));
  await shown('Highest education');
  expect(screen.queryByText('White')).toBeNull();
});

// The number goes to a different place in each format: into each entry of `request` if there is
// such a list, or else to the top level, along with `dependentPersonFlag`.
test.each([
  [{ request: [{ selectedCode: 'R5' }] }, { request: [{ selectedCode: 'R5', personNumber: '02' }] }],
  [
    { preferenceSpoken: 'ENGLISH' },
    { personNumber: '02', dependentPersonFlag: true, preferenceSpoken: 'ENGLISH' },
  ],
])('%j names whose answers it brings', (own, theirs) => {
  expect(forPerson(own, '02')).toEqual(theirs);
  // `toBe` asks for the very same object: without a person's number, the request passes through
  // untouched.
  expect(forPerson(own, undefined)).toBe(own);
});

test('social security numbers are compared, and stay in their fields', async () => {
  const { store } = await openAccount('emil', 'socialSecurity');
  // Both fields hold the same number, so only its leading 000 can bring up the message.
  await fill('Your social security number', '000-12-3456');
  await fill('Your number once more', '000-12-3456');
  await pressText('Check');
  await shown('Please enter a valid ssn');
  await fill('Your social security number', '219-09-9999');
  await pressText('Check');
  await shown('SSN is not Matching');
  await fill('Your number once more', '219099999');
  await pressText('Check');
  await shown(/The numbers match/);
  // The dashes are optional in the pattern, so it finds either of the spellings typed above,
  // anywhere in the state.
  expect(JSON.stringify(store.getState())).not.toMatch(/219-?09-?9999/);
});
