/*
 * Checks the member's consents on two levels. The first tests hand made-up items to updatesFor and
 * wordingsFor and compare the requests and wordings that come out. The others sign in a member of
 * the sandbox, open the page by navigation, press what a member would press, and compare the texts
 * on the screen with that member's book in the sandbox. Failures are ordered after signing in, so
 * that the way to the page isn't disturbed by them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { showAlert } from '@/components/feedback/showAlert';
import { myAccount } from '@/member/account';
import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import { NavigationService } from '@/navigation/NavigationService';
import { accountOf } from '../../../../sandbox/account/books';
import { memberOf } from '../../../../sandbox/members/accounts';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { choicesIn } from './choices';
import { updatesFor } from './updates';
import { wordingsFor } from './wordings';

beforeEach(behaveWell);
// Closes the alerts, so that the next member doesn't see them.
afterEach(() => act(() => showAlert({ replacesAll: true })()));

/**
 * The cases below also write these numbers as "(202) 555-0103" and "+1 202-555-0183", because
 * numbers must be compared by their digits and not as strings.
 */
const HOME = '2025550183';
const MOBILE = '2025550103';
/**
 * Decides the type of a number in a request: kindOfNumber answers HOME for a number listed as HOM,
 * and MOBILE for all others.
 */
const phones = [
  { label: MOBILE, type: 'MOB' as const },
  { label: HOME, type: 'HOM' as const },
];
/**
 * Has neither wording nor version, so consentFor finds none unless a test adds them.
 */
const item = (type: string, optIn: boolean, value = ''): CommunicationPreferenceItem => ({
  type,
  optIn,
  value,
  consentVerbiage: '',
  consentVersion: null,
  userConsentStatus: null,
});
const called = [item('MOBILE', true, MOBILE), item('HOME', true, HOME)];
const notCalled = [item('MOBILE', false), item('HOME', false)];

/** Such as "-HOME 2025550183" if that number may no longer be called. */
const calls = (items: CommunicationPreferenceItem[], change: object) =>
  updatesFor(items, { ...choicesIn(items), ...change }, phones).map(([update]) =>
    update?.channels?.map(({ type, optIn, value }) => `${optIn ? '+' : '-'}${type} ${value}`).join(),
  );

// Each expected string is one request, since a request holds one number for calls. With one number
// instead of two, the number to keep goes first as "+MOBILE" and the other follows as "-HOME". In
// the last case the TCPA number is listed as HOM, so it is withdrawn as HOME, but in the spelling
// in which the plan sent it: only numbers that are switched on go through plainNumber.
test.each([
  ['off ends the calls to every number', called, { calls: false }, [`-HOME ${HOME}`, `-MOBILE ${MOBILE}`]],
  [
    'one number instead of two',
    called,
    { callNumber: `(202) 555-0103` },
    [`+MOBILE ${MOBILE}`, `-HOME ${HOME}`],
  ],
  ['the first consent', notCalled, { calls: true, callNumber: HOME }, [`+HOME ${HOME}`]],
  ['nothing changed', called, {}, []],
  [
    'a third number is taken back as what it is',
    [item('HOME', false), item('TCPA', true, '+1 202-555-0183')],
    { calls: false },
    ['-HOME +1 202-555-0183'],
  ],
])('%s', (_name, items, change, expected) => expect(calls(items, change)).toEqual(expected));

// For a mobile number, consentFor looks at MOBILE first and then at HOME. Version 0 and the empty
// text of MOBILE are both passed over, so version 3 and "Offers" are taken from HOME, while the
// number stays the mobile one.
test('a version counts from 1, and the words may stand with the other number', () => {
  const items = [
    { ...item('MOBILE', false), consentVersion: 0 },
    { ...item('HOME', false), consentVersion: 3, consentVerbiage: 'Offers' },
  ];
  const now = { ...choicesIn(items), calls: true, callNumber: MOBILE };
  expect(updatesFor(items, now, phones)[0]?.[0]?.channels?.[0]?.consentVersion).toBe(3);
  expect(wordingsFor(items, now, phones)).toEqual([{ key: 'calls', value: MOBILE, html: 'Offers' }]);
});

/**
 * Throws on an unknown name, so that a misspelt member fails here and not later as a missing
 * preference. Tests also write to the book, such as when they set its contacts to unconfirmed.
 */
const bookOf = (userId: string) => {
  const member = memberOf(userId);
  if (!member) throw new Error(`Nobody is called ${userId}`);
  return accountOf(member);
};

/**
 * Runs the change after signing in but before the page opens, so the page meets the changed book.
 * The result gives tests access to the store and to holding back answers.
 */
async function open(member: string, change = () => {}) {
  const app = await signIn(member);
  change();
  await act(() =>
    NavigationService.navigate('myAccount', {
      screen: 'myAccountDetailPages',
      data: { key: 'communicationPreference' },
    }),
  );
  // Waits for the heading, so that tests can press switches right away.
  await shown('What we may send you');
  return app;
}
/**
 * Looks the preference up anew at each call, so a test can compare the book before and after a
 * request.
 */
const preferenceOf = (member: string, type: string) =>
  bookOf(member).preferences.find(preference => preference.type === type);

test('letters go without paper once the member has read what that means and agreed', async () => {
  await open('ada');
  await press(screen.getByRole('switch', { name: /Paperless/ }));
  await pressText('Save and continue');
  await shown('Email consent for ada@example.com');
  await pressText('Agree and save');
  await shown('Check the box if you agree, or go back.');
  // The box wasn't checked at the first press, so nothing may have reached the plan yet.
  expect(preferenceOf('ada', 'EOB')?.optIn).toBe(false);
  await press(screen.getByRole('checkbox'));
  await pressText('Agree and save');
  await shown('Your choices are saved.');
  expect(screen.getByRole('switch', { name: /Paperless/ })).toBeChecked();
  expect(preferenceOf('ada', 'EOB')).toMatchObject({ optIn: true });
  // The success message was about the previous change, so it must disappear.
  await press(screen.getByRole('switch', { name: /Paperless/ }));
  expect(screen.queryByText('Your choices are saved.')).toBeNull();
});

test('sales calls are read about before they are agreed to, and the way back leads to the choices', async () => {
  await open('ada');
  await press(screen.getByRole('switch', { name: /Sales calls/ }));
  await pressText('Save and continue');
  await shown('Phone consent for (202) 555-0101');
  await press(screen.getAllByLabelText('Back')[0]);
  await shown('What we may send you');
  // Reading is only a flag in useConsents, so going back must not lose the unsaved choice.
  expect(screen.getByRole('switch', { name: /Sales calls/ })).toBeChecked();
});

test('who leaves while sales calls are ended has ended them for every number, and hears so after the last', async () => {
  const { hold } = await open('carl');
  const numbers = () =>
    preferenceOf('carl', 'TCPA')?.channels?.flatMap(({ optIn, value }) => (optIn ? value : []));
  // Two numbers make two requests. With one, the test would not reach sendOthers, which sends
  // whatever follows the first request.
  expect(numbers()).toHaveLength(2);
  // Must come before saving, so that the first request is still unanswered when the member leaves.
  const answer = hold('PUT /accountmanagement/preferences');
  await press(screen.getByRole('switch', { name: /Sales calls/ }));
  const save = await shown('Save and continue');
  await fireEvent.press(save);
  await press(screen.getAllByLabelText('Back').at(-1));
  await pressText('Leave');
  // The answer arrives after the page was left. The second number must still be withdrawn then,
  // and the alert comes only after that.
  await act(async () => answer());
  await shown('Your choices are saved.');
  await pressText('OK');
  expect(numbers()).toEqual([]);
});

test('a refused change is told, and the switch stays where the plan has it on the next visit', async () => {
  await open('carl');
  orderMisbehaviour({ operation: 'updatePreferencesInfo', status: 500 });
  await press(screen.getByRole('switch', { name: /Sales calls/ }));
  await pressText('Save and continue');
  // Accepts either message, because the test is about the change not being reported as saved.
  await shown(/weren’t saved|don’t know yet/);
  expect(screen.queryByText('Your choices are saved.')).toBeNull();
  expect(preferenceOf('carl', 'TCPA')?.channels?.map(({ optIn }) => optIn)).toEqual([true, true]);
});

test('whoever gets no answer finds out by another try, and every number is off', async () => {
  await open('carl');
  await shown('We may also call (202) 555-0103. Switch this off to end all these calls.');
  orderMisbehaviour({ operation: 'updatePreferencesInfo', status: 504, done: true, once: true });
  await press(screen.getByRole('switch', { name: /Sales calls/ }));
  await pressText('Save and continue');
  // With two numbers, one request is left to follow the first. If the first withdrawal was made
  // despite the missing answer, reading the preferences again leaves one update, and 1 <= 1 counts
  // as arrived, so the second is sent. Two updates left would mean that it never arrived.
  await pressText('Try again');
  await shown('Your choices are saved.');
  expect(preferenceOf('carl', 'TCPA')?.channels?.map(({ optIn }) => optIn)).toEqual([false, false]);
});

test('a number that the plan goes on calling is named, also where only the answer’s body refuses', async () => {
  await open('carl');
  await press(screen.getByRole('switch', { name: /Sales calls/ }));
  // The first request has to succeed: if it were refused, the page would tell of a refused change
  // and not name a number that is still called.
  orderMisbehaviour({ operation: 'updatePreferencesInfo', refuses: true, after: 1 });
  await pressText('Save and continue');
  await shown(/may still call/);
});

test('an email that was unticked by mistake can be ticked again, also at an unconfirmed address', async () => {
  await open('ada', () => {
    for (const contact of bookOf('ada').contacts) contact.verified = false;
  });
  // A function, because the box must be looked up again after each press.
  const email = () => screen.getByRole('checkbox', { name: /^Email to/ });
  expect(email()).toBeChecked();
  await press(email());
  await press(email());
  expect(email()).toBeChecked();
});

test('where the plan has no address, no emails are said to go there', async () => {
  await open('vera');
  await shown('We don’t have your email address yet.');
  expect(screen.queryByRole('checkbox', { name: /^Email to/ })).toBeNull();
});

test('who never confirmed the address keeps paper, and is led to confirming it', async () => {
  await open('ada', () => {
    for (const contact of bookOf('ada').contacts) contact.verified = false;
  });
  await press(screen.getByRole('switch', { name: /Paperless/ }));
  // Unlike the email box in the test above, this switch must not go on without a confirmed
  // address.
  expect(screen.getByRole('switch', { name: /Paperless/ })).not.toBeChecked();
  await shown('Confirm your email');
});

test('a member who can’t end the calls here reads whom to call', async () => {
  const { store } = await open('ada');
  const others = { EOB: '', MyPlanEmail: '', MyPlanSMS: '' } as const;
  const rules = { communicationPreferences: { ...others, TCPA: 'view' } } as const;
  // Changes the rights while the page is open, so the page has to follow the store and not just
  // the rights it started with.
  await act(async () => void store.dispatch(myAccount.actions.getAccountConfigSuccess({ data: { rules } })));
  await shown(/^You can’t change this in the app. Call us/);
});
