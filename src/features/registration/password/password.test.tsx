import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp, pageIs } from '@/app/appForTest';
import { pressPhoneBack } from '@/app/phoneBackForTest';
import { RootContainer } from '@/app/RootContainer';
import { startPress } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { emailOf, keepContact } from '../../../../sandbox/account/books';
import { lastFourOf } from '../../../../sandbox/entrance/people';
import { changePlace } from '../../../../sandbox/entrance/placeOfProof';
import { isPassword, memberOf } from '../../../../sandbox/members/accounts';
import { forgetAll } from '../../../../sandbox/memory';
import { orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { sendCode } from '../../../../sandbox/post/codes';
import { PASSWORD, startAfresh, tap, write } from '../entranceForTest';

jest.setTimeout(60_000);
beforeEach(startAfresh);

const birthdayOf = (userId: string) => memberOf(userId)?.birthDate ?? '';

async function identify(userId: string, birthday = birthdayOf(userId), app = openApp()) {
  await pageIs('login');
  act(() => NavigationService.navigate('resetPassword'));
  await write({ 'User ID': userId, 'Date of birth': birthday });
  await tap('Next');
  return app;
}

async function choosePassword() {
  await screen.findByText('Choose a new password');
  await write({ Password: PASSWORD, 'Type the password again': PASSWORD });
  await tap('Save the new password');
}

async function openQuestions() {
  await tap('Your security questions');
  await tap('Next');
  const ada = memberOf('ada');
  await write({ 'Last four digits of your Social Security number': ada ? lastFourOf(ada) : '' });
  await tap('Next');
  await screen.findByLabelText('In which town were you born?');
}

async function answer(...answers: readonly string[]) {
  for (const [place, text] of answers.entries())
    fireEvent.changeText(screen.getAllByLabelText(/^(What|In which).*\?$/)[place] as never, text);
  await tap('Next');
}

const byQuestions = async () => {
  await openQuestions();
  await tap('Next');
  expect(await screen.findAllByText('Please fill this in.')).toHaveLength(3);
  await answer('Rex', 'Linden', 'Butcher');
  await screen.findByText(/doesn’t match what we have/);
  await answer('Rex', 'Linden', 'Baker');
};
const byEmail = async () => {
  await tap('Send the code');
  await write({ '6-digit code': '123456' });
};
/** The letter arrives days later. Its code is tied to the person and not to the visit. */
const byLetter = async (app: ReturnType<typeof openApp>) => {
  await tap('Next');
  await tap('Send me a letter');
  await screen.findByText('Success!');
  await tap('OK');
  await waitFor(() => expect(NavigationService.getRouteName()).toBe('login'));
  await identify('carl', undefined, app);
  await tap('Next');
  await tap('I have a code');
  await write({ '6-digit code': '123456' });
};

test.each([
  ['ada', 'a code by email', byEmail],
  ['ada', 'security questions', byQuestions],
  ['carl', 'a code by letter', byLetter],
])('%s proves who they are by %s, and signs in with the new password', async (userId, _way, prove) => {
  const app = await identify(userId);
  await prove(app);
  await choosePassword();
  await screen.findByText('Your password is changed');
  await tap('OK');
  await pageIs('login');
  const member = memberOf(userId);
  expect(member && isPassword(member, PASSWORD)).toBe(true);
  expect(JSON.stringify(app.store.getState())).not.toContain(PASSWORD);
});

test.each([
  ['nobody', '04/12/1988'],
  ['ada', '04/13/1988'],
])('an unknown user ID and a wrong birthday read alike: %s, %s', async (userId, birthday) => {
  await identify(userId, birthday);
  await screen.findByText('This doesn’t match');
});

test('whoever goes back while their code is checked leaves no proof for the next person', async () => {
  const { asked, hold } = await identify('ada');
  const check = 'PUT /registration/verifications/verify/codes';
  const answer = hold(check);
  await byEmail();
  await waitFor(() => expect(asked).toContain(check), { timeout: 5000 });
  await startPress(await screen.findByLabelText('Back'));
  await act(async () => answer());
  await pageIs('login');
});

test('answers that the plan may have accepted aren’t left on the page for whoever comes next', async () => {
  await identify('ada', undefined, openApp(<RootContainer />));
  await openQuestions();
  orderMisbehaviour({ operation: 'putSecurityAnswers', done: true, status: 504 });
  jest.useFakeTimers({ advanceTimers: true });
  await answer('Rex', 'Linden', 'Baker');
  await screen.findByText('We couldn’t check this');
  await act(() => jest.advanceTimersByTimeAsync(130_000));
  jest.useRealTimers();
  await screen.findByText('We cleared the page');
  await pageIs('login');
  await tap('OK');
});

test('a code whose answer comes after the device has slept proves nothing to whoever has woken it', async () => {
  const { asked, hold } = await identify('ada', undefined, openApp(<RootContainer />));
  const check = 'PUT /registration/verifications/verify/codes';
  const answer = hold(check);
  await byEmail();
  await waitFor(() => expect(asked).toContain(check), { timeout: 5000 });
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 3 * 60_000);
  await act(async () => answer());
  jest.mocked(Date.now).mockRestore();
  await screen.findByText('We cleared the page');
  await tap('OK');
});

test('whoever needs a new password after strangers have asked for codes uses the newest, with two parts', async () => {
  const ada = memberOf('ada');
  for (let sent = 0; ada && sent < 5; sent++)
    sendCode(ada, { way: 'email', to: emailOf(ada), purpose: 'password' });
  await identify('ada');
  await tap('Send the code');
  await tap('Send a new code');
  await screen.findByText(/Type the newest one. You can ask for another at/);
  await write({ '6-digit code': '123456' });
  await screen.findByText(/Now type the second/, {}, { timeout: 5000 });
  await write({ '6-digit code': '123456' });
  await screen.findByText('Choose a new password', {}, { timeout: 5000 });
});

test('without address and questions there is the phone', async () => {
  await identify('vera');
  await screen.findByText('Please call us');
});

test('whoever has a new address, and gets no code there yet, reads why', async () => {
  const ada = memberOf('ada');
  if (ada)
    changePlace(ada, 'email', () =>
      keepContact(ada, { type: 'email', value: 'new@home.example', verified: true }),
    );
  await identify('ada');
  await tap('Send the code');
  await screen.findByText(/that you’ve had for 7 days/);
  await tap('Your security questions');
  expect(screen.queryByText(/that you’ve had for 7 days/)).toBeNull();
});

test('whoever cancels a new password and leaves the question open has cancelled', async () => {
  await identify('ada');
  await byEmail();
  await screen.findByText('Choose a new password');
  jest.useFakeTimers({ advanceTimers: true });
  await tap('Cancel');
  await act(() => jest.advanceTimersByTimeAsync(35_000));
  jest.useRealTimers();
  await pageIs('login');
});

test('whoever goes back from a new password is asked whether to stop', async () => {
  await identify('ada');
  await byEmail();
  await screen.findByText('Choose a new password');
  pressPhoneBack();
  await tap('Yes');
  await pageIs('login');
});

test('where no answer comes, the same password goes again', async () => {
  await identify('ada');
  await byEmail();
  orderMisbehaviour({ operation: 'putResetPassword', done: true, status: 504, once: true });
  await choosePassword();
  await screen.findByText(/may have changed already/);
  await tap('Try again');
  await screen.findByText('Your password is changed');
  await tap('OK');
});

test('a plan that no longer knows the token after a lost answer may have taken the password', async () => {
  await identify('ada');
  await byEmail();
  orderMisbehaviour({ operation: 'putResetPassword', done: true, status: 504, once: true });
  await choosePassword();
  await screen.findByText(/may have changed already/);
  forgetAll();
  await tap('Try again');
  await screen.findByText(/Try to sign in with it/);
  await pageIs('login');
  await tap('OK');
});

test('a new password that may be valid isn’t left on the page for whoever comes next', async () => {
  await identify('ada');
  await byEmail();
  await screen.findByText('Choose a new password');
  orderMisbehaviour({ operation: 'putResetPassword', done: true, status: 504 });
  jest.useFakeTimers({ advanceTimers: true });
  await choosePassword();
  await screen.findByText(/may have changed already/);
  await act(() => jest.advanceTimersByTimeAsync(130_000));
  jest.useRealTimers();
  await screen.findByText(/Try to sign in with it/);
  await pageIs('login');
  await tap('OK');
});
