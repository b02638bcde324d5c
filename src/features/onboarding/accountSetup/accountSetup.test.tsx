/*
 * Plays the account set-up through the whole app against a sandbox plan, and checks the rules for
 * the order of pages directly. The screen tests sign in as a sandbox member, press what a member
 * would press, and then look at the screen, the stored data or the logged events. Spies on
 * recording and analytics collect those events. Failures are ordered from the sandbox just before
 * the press that should meet them.
 */
import { act, screen } from '@testing-library/react-native';
import { pageIs } from '@/app/appForTest';
import { fill, press, pressText, shown, signIn } from '@/app/signedInForTest';
import { person, pressLabel } from '@/features/profile/contactForTest';
import { NavigationService } from '@/navigation/NavigationService';
import * as analytics from '@/services/analytics';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import * as progress from '../../../../sandbox/onboarding/progress';
import { firstStep, stepAfter, stepAfterSkipping } from './steps';

const recordStep = jest.spyOn(progress, 'recordStep');
const sendEvent = jest.spyOn(analytics, 'sendEvent');
/**
 * Reduces each recorded step to its name, in the order of the calls, so that a test can compare
 * the whole sequence.
 */
const recorded = () => recordStep.mock.calls.map(([, { subSubCapability }]) => subSubCapability);
const settings = () =>
  sendEvent.mock.calls.flatMap(([name, values]) => (name === 'edit_account' ? [Object(values)] : []));

// Misbehaviour ordered by one test must not reach the next. Clearing the mocks empties their lists
// of calls but leaves the spies in place.
beforeEach(() => {
  behaveWell();
  jest.clearAllMocks();
});

const openSetUp = () => act(() => NavigationService.navigate('unboxYourPlan', { screen: 'AccountSetup' }));

/**
 * The change runs after signing in and before the set-up opens, so a test can alter the stored
 * member in between.
 */
async function open(member: string, change = () => {}) {
  const app = await signIn(member);
  change();
  await openSetUp();
  await shown(/^Step 1 of/);
  return app;
}
const flip = async (name: RegExp, role: 'switch' | 'checkbox' = 'switch') =>
  press(await screen.findByRole(role, { name }));
const agree = async () => {
  await flip(/I have read this/, 'checkbox');
  await pressText('Agree and save');
};
/**
 * Some preferences hold their types in a list of channels and others carry the type themselves.
 * Both are flattened into one list before the search.
 */
const preferenceOf = (member: string, type: string) => {
  const { preferences } = person(member).book;
  return preferences.flatMap(one => one.channels ?? [one]).find(one => one.type === type);
};

test('each page saves what was chosen there, and the next visit goes on where the last one ended', async () => {
  await open('ivo');
  await pressText('Continue');
  await flip(/Paperless/);
  await pressText('Save and continue');
  await shown('Email consent for ivo@example.com');
  // Pressing 'Save and continue' has only opened the consent text so far. Nothing may be stored
  // until the member agrees to it.
  expect(preferenceOf('ivo', 'EOB')?.optIn).toBe(false);
  await agree();
  await shown('Your choices are saved.');
  expect(preferenceOf('ivo', 'EOB')?.optIn).toBe(true);

  await act(() => NavigationService.openPages({ name: 'home' }));
  await pageIs('home');
  await openSetUp();
  // The second visit must open at step 3, because the first one ended there after the paperless
  // choice was saved.
  await shown(/^Step 3 of 3/);
  await flip(/^By phone/, 'checkbox');
  await pressText('Save and continue');
  await shown('Consent for Zerozuz');
  await agree();
  await shown('Your account is set up');
  expect(preferenceOf('ivo', 'ZEROZUZ')).toMatchObject({ phoneConsentAccepted: true });
});

test('a consent that was refused or lost on the way leads no further until the plan has it', async () => {
  await open('ivo');
  await pressText('Continue');
  await flip(/Paperless/);
  await pressText('Save and continue');
  orderMisbehaviour({ operation: 'updatePreferencesInfo', status: 400, once: true });
  await agree();
  await shown(/weren’t saved/);
  // Unlike the refusal before, this failure leaves open whether the choice was stored. The page
  // must say so and stay closed to step 3 until another try has settled it.
  orderMisbehaviour({ operation: 'updatePreferencesInfo', status: 504, done: true, once: true });
  await pressText('Agree and save');
  await shown(/don’t know yet/);
  expect(screen.queryByText(/^Step 3/)).toBeNull();
  await pressText('Try again');
  await shown(/^Step 3 of 3/);
});

test('advertising that goes on for one number keeps the member on its page', async () => {
  await open('carl');
  await pressText('Continue');
  await flip(/Sales calls/);
  orderMisbehaviour({ operation: 'updatePreferencesInfo', refuses: true, after: 1 });
  await pressText('Save and continue');
  await shown(/may still call/);
  // The switch must still show the member's choice, although the plan may go on calling one
  // number.
  expect(screen.getByRole('switch', { name: /Sales calls/ })).toBeChecked();
});

test('nobody loses a number or a choice by going on', async () => {
  await open('ivo');
  await pressLabel('Change: Mobile');
  await fill('New mobile number', '2025550177');
  // A number that is typed but not sent holds up going on. 'Keep writing' must return to the same
  // field with its digits still in it.
  await pressText('Continue');
  await pressText('Keep writing');
  expect(screen.getByLabelText('New mobile number').props.value).toMatch(/0177/);
  await pressText('Send a code to it');
  // The same holds for a code that was requested but not typed yet: the first 'Skip' can be taken
  // back, and the second one is confirmed with 'Leave'.
  await pressText('Skip');
  await pressText('Type the code');
  await shown(/^We sent a 6-digit code/);
  await pressText('Skip');
  await pressText('Leave');
  await flip(/Paperless/);
  await pressText('Skip');
  await pressText('Keep writing');
  expect(screen.getByRole('switch', { name: /Paperless/ })).toBeChecked();
});

test('the plan and the statistics hear what is done with a number and an address, not what they are', async () => {
  await open('ada');
  await pressLabel('Add: Home phone');
  await fill('New home number', '2025550177');
  await pressText('Save number');
  await shown('(202) 555-0177 is saved.');
  await pressLabel('Change: Home phone');
  await pressText('Cancel');
  await pressText('Change address');
  await pressText('Check address');
  expect(recorded()).toEqual([
    'CONTACT_INFO',
    'CONTACT_INFO_EDIT_MEMBER_HOME_PHONE',
    'MEMBER_HOME_PHONE_CANCEL',
    'CONTACT_INFO_EDIT_MEMBER_MAILING',
    'ADD_MEMBER_MAILING',
  ]);
  // The first edit finds no home number and gives 'set home phone'. Saving gives 'save', and
  // sending the number gives 'set home phone' again. The second edit now finds a number, so it
  // gives 'update home phone', followed by 'cancel'. The two presses on the address add no setting
  // here.
  const names = ['set home phone', 'save', 'set home phone', 'update home phone', 'cancel'];
  expect(settings()).toEqual(names.map(account_setting => ({ account_setting })));
});

test('a number is confirmed on the way, and what was chosen before is still there', async () => {
  await open('ivo', () => {
    // Some numbers are stored with punctuation. They must be sent as ten digits.
    const mobile = person('ivo').contact('mobile');
    if (mobile) mobile.value = '(202) 555-0110';
  });
  await pressText('Skip');
  await shown(/^Step 2/);
  await pressText('Skip');
  await flip(/Text messages/, 'checkbox');
  await pressText('Confirm your mobile number');
  await pressText('No, change it');
  await pressText('Keep writing');
  await pressText('Confirm your mobile number');
  await shown('Is (202) 555-0110 your number?');
  // Opening the phone check must not send a code by itself.
  expect(person('ivo').codes()).toHaveLength(0);
  // The first request fails, so the question must stay on the screen next to the error. The second
  // press on 'Continue' then gets a code.
  orderMisbehaviour({ operation: 'getResendVerifyMobileNumber', status: 500, once: true });
  await pressText('Continue');
  await shown(/could not send a code/);
  await shown('Is (202) 555-0110 your number?');
  await pressText('Continue');
  await fill('6-digit code', '123456');
  await pressText('Continue');
  await shown('(202) 555-0110 is confirmed. Thank you.');
  expect(screen.getByRole('checkbox', { name: /Text messages/ })).toBeChecked();
  expect(person('ivo').contact('mobile')?.verified).toBe(true);
  // The request to verify appears twice because the member opened the phone check twice. Turning
  // on text messages counts as 'NOT_VERIFIED', since the number wasn't confirmed at that moment.
  // Asking for the code adds no step of its own, but checking it adds the last one.
  expect(recorded()).toEqual([
    'CONTACT_INFO',
    'ENROLL_IN_PAPERLESS',
    'COMMUNICATION_SETTINGS',
    'VERIFY_YOUR_CONSENT',
    'PHONE_CONSENT',
    'COMMUNICATION_SETTINGS_MOBILE_PHONE_NOT_VERIFIED',
    'COMMUNICATION_SETTINGS_MOBILE_PHONE_VERIFY_CTA',
    'COMMUNICATION_SETTINGS_MOBILE_PHONE_VERIFY_CTA',
    'CONTACT_INFO_MOBILE_PHONE_REQUEST_VERIFICATION',
  ]);
});

test('who may only look at Bea’s plan reads all of it, and leaves no trace', async () => {
  const { asked } = await open('fay');
  await shown('Bea’s plan');
  expect(screen.queryByText('Skip')).toBeNull();
  await pressText('Continue');
  await flip(/Paperless/);
  await shown('Only Bea can change this.');
  await pressText('Continue');
  await shown(/^Step 3 of 3/);
  await pressText('Continue');
  await pageIs('home');
  // Reading is allowed, so GET calls are left out. What remains would be an attempt to record a
  // step or to change preferences.
  expect(asked.filter(call => !call.startsWith('GET') && /recordEvent|preferences/i.test(call))).toEqual([]);
});

test('contacts and choices that come without their kinds are asked for again, not called missing', async () => {
  orderMisbehaviour({ operation: 'getMyAccount', spoilt: 'hollow' });
  orderMisbehaviour({ operation: 'getPreferencesInfo', spoilt: 'hollow' });
  await signIn('ivo');
  await openSetUp();
  await shown('Try again');
  // An incomplete answer must not look like an empty one. The member would otherwise believe that
  // the plan has no contacts for them.
  expect(screen.queryByText('None yet')).toBeNull();
  await pressText('Continue');
  await shown('Try again');
  behaveWell();
  await pressText('Try again');
  await shown('Paperless letters');
});

test('who has nothing to set up is back at once', async () => {
  await signIn('emil');
  await openSetUp();
  await pageIs('home');
});

const all = { isShown: () => true };
const onPaper = { ...all, isOnPaper: true };
const only = (...pages: string[]) => ({ isShown: (page: string) => pages.includes(page) });

// A known name wins over the rules: 'verify your consent' leads to the preferences although only()
// shows no page. An unknown name such as 'something new' falls back to the first page asked for.
// Paperless is the exception for members on paper, who start at their contacts.
test.each([
  ['', all, 'contact_information'],
  ['Enroll in Paperless', all, 'enroll_in_paperless'],
  ['enroll in paperless', onPaper, 'contact_information'],
  ['verify your consent', only(), 'communication_preferences'],
  ['ACCOUNT SETUP COMPLETED', all, 'completed'],
  ['something new', only('communication_preferences'), 'communication_preferences'],
  [undefined, only(), undefined],
])('whoever was at "%s" last goes on there', (last, rules, step) =>
  expect(firstStep(last, rules)).toBe(step),
);

test.each([
  ['contact_information', all, 'enroll_in_paperless', 'enroll_in_paperless'],
  ['contact_information', onPaper, 'communication_preferences', 'completed'],
  [
    'contact_information',
    only('communication_preferences'),
    'communication_preferences',
    'enroll_in_paperless',
  ],
  ['communication_preferences', all, 'completed', 'completed'],
] as const)('after %s', (step, rules, next, skipped) => {
  // The two functions differ if a page isn't asked for. With only the preferences shown, going on
  // from the contacts passes over paperless, while skipping opens it. For members on paper,
  // skipping the contacts ends the set-up at once.
  expect([stepAfter(step, rules), stepAfterSkipping(step, rules)]).toEqual([next, skipped]);
});
