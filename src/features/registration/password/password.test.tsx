import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp, pageIs } from '@/app/appForTest';
import { pressPhoneBack } from '@/app/phoneBackForTest';
import { startPress } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { lastFourOf } from '../../../../sandbox/entrance/people';
import { isPassword, memberOf } from '../../../../sandbox/members/accounts';
import { forgetAll } from '../../../../sandbox/memory';
import { orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { PASSWORD, startAfresh, tap, write } from '../entranceForTest';

beforeEach(startAfresh);

const birthdayOf = (userId: string) => memberOf(userId)?.birthDate ?? '';

type App = Awaited<ReturnType<typeof openApp>>;

async function identify(userId: string, birthday = birthdayOf(userId), opened?: App) {
  const app = opened ?? (await openApp());
  await pageIs('login');
  await act(() => NavigationService.navigate('resetPassword'));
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
    await fireEvent.changeText(screen.getAllByLabelText(/^(What|In which).*\?$/)[place] as never, text);
  await tap('Next');
}

const byQuestions = async () => {
  await openQuestions();
  await tap('Next');
  await screen.findByText('Answer at least one question.');
  await answer('Rex', 'Linden', 'Butcher');
  await screen.findByText(/doesn’t match what we have/);
  // One is enough for whoever has forgotten the others.
  await answer('', 'Linden', '');
};
const byEmail = async () => {
  await tap('Send the code');
  await write({ '6-digit code': '123456' });
};
/** The letter arrives days later. Its code is tied to the person and not to the visit. */
const byLetter = async (app: App) => {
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

test('whoever goes back while their code is checked isn’t taken away from there by its answer', async () => {
  const { asked, hold } = await identify('ada');
  const check = 'PUT /registration/verifications/verify/codes';
  const answer = hold(check);
  await byEmail();
  await waitFor(() => expect(asked).toContain(check));
  await startPress(await screen.findByLabelText('Back'));
  await act(async () => answer());
  expect(screen.getByText('How should we check that it’s you?')).toBeOnTheScreen();
});

test('after five wrong codes the page says until when, also to whoever then types the right one', async () => {
  await identify('ada');
  await tap('Send the code');
  for (let tries = 1; tries <= 5; tries++) {
    await write({ '6-digit code': '000000' });
    await screen.findByText(tries < 5 ? /That code is not right/ : /Too many tries. You can try again at/);
  }
  await startPress(screen.getByLabelText('Back'));
  await tap('I have a code');
  await write({ '6-digit code': '123456' });
  await screen.findByText(/Too many tries. You can try again at/);
});

test('without address and questions there is the phone', async () => {
  await identify('vera');
  await screen.findByText('Please call us');
});

test('whoever goes back from a new password is asked whether to stop', async () => {
  await identify('ada');
  await byEmail();
  await screen.findByText('Choose a new password');
  await pressPhoneBack();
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
