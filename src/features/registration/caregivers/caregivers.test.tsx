/*
 * Runs a caregiver's registration through the whole app against the sandbox. The tests cover an
 * expired invitation, giving up halfway, a complete registration and the return to earlier steps
 * as somebody else. They find fields and buttons by their visible texts, so a changed text breaks
 * them. The outcome is read from the screen, the store and the sandbox's accounts.
 */
import { act, screen } from '@testing-library/react-native';
import { openApp, pageIs } from '@/app/appForTest';
import { startPress } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { emailOf, homeOf } from '../../../../sandbox/account/books';
import { invite, welcomeIdOf } from '../../../../sandbox/care/team/invitations';
import { lastFourOf } from '../../../../sandbox/entrance/people';
import { isPassword, memberOf } from '../../../../sandbox/members/accounts';
import { members } from '../../../../sandbox/members/members';
import { chooseCredentials, chooseQuestions, PASSWORD, startAfresh, tap, write } from '../entranceForTest';

// The sandbox keeps its data in memory, so without this an invitation or account from one test
// would show up in the next.
beforeEach(startAfresh);

/**
 * Throws instead of returning undefined, so a changed list of members fails with a clear message
 * and the callers get a definite type.
 */
const named = (name: string) => {
  const member = members.find(({ firstName }) => firstName === name);
  if (!member) throw new Error(`Nobody is called ${name}`);
  return member;
};
const walter = named('Walter');
const carl = named('Carl');

/**
 * Opens the registration directly and submits Walter's welcome ID. What comes next depends on the
 * test: the ID only leads on if Carl's invitation was made before.
 */
async function begin() {
  const app = await openApp();
  await pageIs('login');
  await act(() => NavigationService.navigate('delegateRegistration'));
  await write({ 'Welcome ID': welcomeIdOf(walter) });
  await tap('Next');
  return app;
}

// Nobody has invited Walter here, and his welcome ID is answered as expired.
test('an invitation that has expired leads to the sign-in, which says whom to ask', async () => {
  await begin();
  await screen.findByText('Your invitation has expired');
  await tap('OK');
  await pageIs('login');
});

test('whoever gives up a caregiver’s account chooses again, and nothing typed is left', async () => {
  await openApp();
  await tap('Create an account');
  // Hides the outer begin within this test, because here the way leads through the page with the
  // two choices.
  const begin = () => tap('For me, a caregiver');
  await begin();
  // Three characters are too few to be sent, but enough to show whether the field is emptied.
  await write({ 'Welcome ID': 'ABC' });
  await startPress(screen.getByLabelText('Back'));
  await tap('Yes');
  await begin();
  expect((await screen.findByLabelText('Welcome ID')).props.value).toBe('');
});

test('whoever was invited gets an account of their own, and leaves no digits behind', async () => {
  // Has to come before begin, which submits the ID at once.
  invite(carl, { email: emailOf(walter) });
  const { store } = await begin();
  await screen.findByText(/This is about you/);
  await write({
    'First name': 'Walter',
    'Last name': 'Sample',
    'Date of birth': walter.birthDate,
    'ZIP code': homeOf(walter).zipCode ?? '',
    'Last four digits of your Social Security number': lastFourOf(walter),
  });
  await tap('Next');
  await screen.findByText('Who invited you?');
  const member = { 'First name': 'Carl', 'Last name': 'Sample', 'The member’s email address': emailOf(carl) };
  // A wrong member ID beside otherwise correct data, to bring up the banner for a missing
  // invitation first.
  await write({ ...member, 'Member ID': 'KX1001' });
  await tap('Next');
  await screen.findByText('We found no such invitation');
  // Only the ID is written again; the other fields must have kept their values for the next press
  // to succeed.
  await write({ 'Member ID': carl.memberNumber });
  await tap('Next');
  await write({ 'Email address': 'walter@example.com' });
  await tap('Send the code');
  await write({ '6-digit code': '123456' });
  await screen.findByText('Choose what you’ll sign in with');
  // The quotes make this look for the digits as a complete text value. Without them, '1234' would
  // also be found inside a longer value such as '91234567'.
  expect(JSON.stringify(store.getState())).not.toContain(`"${lastFourOf(walter)}"`);

  await chooseCredentials('walter.sample');
  await chooseQuestions();
  await screen.findByText('Your account is ready');
  const owner = memberOf('walter.sample');
  // If no account was created, owner is undefined and the expectation fails as well.
  expect(owner && isPassword(owner, PASSWORD)).toBe(true);
});

test('the address that one person typed gets no code for the next, and is still there for the same one', async () => {
  const { refuse } = await openApp();
  await pageIs('login');
  await act(() => NavigationService.navigate('delegateRegistration'));
  // Sets the sandbox's answer to the identification. The HTTP status stays 200, so only the
  // response code tells the cases apart.
  const answerWith = (responseCode: string) =>
    refuse('POST /registration/identifications/delegate', 200, { response: { responseCode }, token: 'a' });
  // A code that the step has no banner for, so the general notice must appear and not the one for
  // people who weren't found.
  answerWith('999');
  // The first tap shows the advice, and the second goes on without an ID.
  await tap('I can’t find my invitation');
  await tap('I was invited, and go on without the ID');
  await write({ 'First name': 'Lea', 'Last name': 'Sample', 'Date of birth': '05/05/1980' });
  await write({ 'ZIP code': '90012', 'Last four digits of your Social Security number': '1234' });
  await tap('Next');
  await screen.findByText('We couldn’t check this');
  expect(screen.queryByText('We did not find you')).toBeNull();
  answerWith('000');
  const goBack = async () => startPress(await screen.findByLabelText('Back'));
  // Fills in both pages as the given person and returns what the email field holds on arrival. The
  // date of birth is the same for everybody, so only the name tells the people apart.
  const arriveAs = async (name: string, isGuardian = false) => {
    await screen.findByText(/This is about you/);
    await write({ 'First name': name, 'Last name': 'Sample', 'Date of birth': '05/05/1980' });
    await write({ 'ZIP code': '90012', 'Last four digits of your Social Security number': '1234' });
    await tap('Next');
    await screen.findByText('Who invited you?');
    await write({ 'First name': 'Carl', 'Last name': 'Sample', 'Member ID': carl.memberNumber });
    await write({ 'The member’s email address': emailOf(carl) });
    // Throws if the box isn't in the expected state, which makes this line a check of its own.
    screen.getByRole('checkbox', { checked: isGuardian });
    await tap('Next');
    return (await screen.findByLabelText('Email address')).props.value;
  };
  expect(await arriveAs('Lea')).toBe('');
  await write({ 'Email address': 'lea@home.example' });
  await goBack();
  // Ticked as Lea, so that Max's arrival can show that the tick doesn't pass to him.
  await tap('I am the member’s guardian');
  await goBack();
  expect(await arriveAs('Max')).toBe('');
  // Twice, from the email address past the member's page to the caregiver's own details.
  await goBack();
  await goBack();
  // Both the tick and the address have to return for Lea, even though Max was there in between.
  expect(await arriveAs('Lea', true)).toBe('lea@home.example');
});
