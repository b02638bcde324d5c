/*
 * Drives the Medicare pages through the running app: each test signs a member in, opens a page,
 * presses texts as the member would and checks what then stands on the screen. `open` is the usual
 * way in, and tests that need the store, a held answer or a choice of plan sign in by themselves.
 * Faults are ordered by the name of an operation, before the step that sends the request. A fault
 * without `once` lasts until `behaveWell` runs, which happens before each test and halfway through
 * those that check a recovery.
 */
import { act, screen, within } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { holdClock } from '@/app/clockForTest';
import { press, pressText, signIn } from '@/app/signedInForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { signOut } from '@/session/signOut';
import { changeFlags } from '../../../sandbox/members/openPlan';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import * as landscape from './useIsLandscape';

beforeEach(behaveWell);
// Undoes the spy on `useIsLandscape`, which would otherwise give the tests after it the layout of
// a tablet.
afterEach(() => jest.restoreAllMocks());

/**
 * Signs in and goes to the hub. With a section, the parameters have the form of a link, whose
 * `routeParams.value` becomes the module's `section`. Without one they are an empty object, so the
 * module gets no screen and starts on its first page.
 */
async function open(member: string, section?: string) {
  await signIn(member);
  const link = section && { screen: 'medicareEducationPage', routeParams: { value: section } };
  await act(() => NavigationService.navigate('ageInHub', link || {}));
}

const ADVISORS = '1-800-555-0130';

// Each row gives the member, the title, the line about the birthday and the number to call. A null
// birthday stands for a member who has Medicare already, and turns the last check round: no
// request to sign up may be on the page.
test.each([
  ['ada', /^Sign up by /, /^You turn 65 on/, ADVISORS],
  ['kay', /^Sign up by /, /^You turned 65 on/, '1-800-555-0165'],
  ['carl', 'You have Medicare', null, ADVISORS],
])('%s reads the day that counts first, and whom to call', async (member, title, birthday, number) => {
  await open(member);
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(await screen.findByText(number)).toBeOnTheScreen();
  if (birthday) expect(screen.getByText(birthday)).toBeOnTheScreen();
  else expect(screen.queryByText(/Sign up by/)).toBeNull();
});

test.each([undefined, 'age_in_checklist'])(
  'who can sign up today does it with one press, on the first page and on the checklist (%s)',
  async section => {
    await open('kay', section);
    await pressText('Sign up for Medicare');
    // The press has to end on a route that carries the address for signing up, so the test reads
    // the route's parameters and not the screen.
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      params: { responseURL: expect.stringMatching(/sign-up$/) },
    });
  },
);

test('who has missed their time can have hospital coverage now, and is not told to sign up once they have', async () => {
  // In the first months of a year, sign-up is open for everybody.
  holdClock('11-20');
  // The clock is held before this, because what the pages say about sign-up depends on the day.
  await open('lou');
  expect(await screen.findByText(/Sign up for Part A, the hospital, today/)).toBeOnTheScreen();
  // Matches only a task with a date. Once the member has signed up, the same task has to read "In
  // the first 6 months of Part B" instead.
  const supplement = /^By .*: buy a supplement/;
  expect(await screen.findByText(supplement)).toBeOnTheScreen();
  await pressText('Answer 4 questions, get my checklist');
  await pressText('I have signed up already');
  await pressText('Get my checklist');
  expect(await screen.findByText('Your tasks are done')).toBeOnTheScreen();
  expect(screen.getByText('You have signed up')).toBeOnTheScreen();
  // The app doesn't know when their Part B started.
  expect(screen.getByText(/^In the first 6 months of Part B: buy a supplement/)).toBeOnTheScreen();
  // No date may be left in front of buying or choosing, nor the line about who applies.
  expect(screen.queryByText(/^By .*: (buy|choose)|^They apply if/)).toBeNull();
  // Going back shows that the first page has taken over the answer from the quiz too, without a
  // new sign-in.
  await press(screen.getByRole('button', { name: 'Back' }));
  expect(await screen.findByText('Done: Sign up')).toBeOnTheScreen();
  expect(screen.queryByText(/^Sign-up for Part B/)).toBeNull();
});

test('who has a plan from a job is told first to ask there', async () => {
  // Dina can't use `open`, as she has to choose between plans before she reaches home. Her flag is
  // set in cleared memory before the app opens, so that it is there when she enters.
  forgetAll();
  changeFlags(memoryOf({ userId: 'dina' }), { touAccepted: true });
  await enter((await openApp()).store, 'dina');
  await pressText('Sample Group PPO');
  await pageIs('home');
  await act(() => NavigationService.navigate('ageInHub', {}));
  expect(await screen.findByText(/^Ask at work by /)).toBeOnTheScreen();
  expect(screen.queryByText(/tax credit/)).toBeNull();
});

test('start and checklist name one day for choosing a plan', async () => {
  await open('ada');
  const choose = await screen.findByText(/: Choose a plan$/);
  // Keeps the part before the colon: "By June 1: Choose a plan" would give "By June 1". If the
  // text had another form, the check for "By" would fail here, before the walk through the quiz.
  const [when = ''] = String(choose.props.children).split(': ');
  expect(when).toMatch(/^By /);
  await pressText('Answer 4 questions, get my checklist');
  for (const answer of ['I know Medicare, and want to choose a plan', 'How Medicare works', 'Low costs']) {
    await pressText(answer);
    await pressText('Continue');
  }
  await pressText('As soon as I can');
  await pressText('Get my checklist');
  // A string has to match the whole text, so the checklist must show exactly the same words for
  // the day, not just a similar date.
  expect(await screen.findByText(when)).toBeOnTheScreen();
});

test('an unknown quiz is no new one', async () => {
  // With this failure the app can't tell whether kay has answered the questions. She must still be
  // led to her checklist, and not be asked to begin anew.
  orderMisbehaviour({ operation: 'getQuizInfoResponse', status: 500 });
  await open('kay');
  await pressText('See my checklist');
  expect(await screen.findByText('9 things to do')).toBeOnTheScreen();
});

test.each([{ status: 500 }, { spoilt: 'patchy' }] as const)(
  'deadline and number stand when nothing else comes, and what the editors wrote can be asked for again (%j)',
  async fault => {
    // This request fails in both runs, while the one for the header either fails or brings a
    // patchy answer. The deadline and the number therefore can't depend on either of them.
    orderMisbehaviour({ operation: 'getMedicareAgeInInit', status: 500 });
    orderMisbehaviour({ operation: 'postAgeInHeaderRequest', ...fault });
    await open('ada');
    expect(await screen.findByText(/^Sign up by /)).toBeOnTheScreen();
    expect(await screen.findByText(ADVISORS)).toBeOnTheScreen();
    const tryAgain = await screen.findByText('Try again');
    // Has to come before the press, or the second attempt would meet the same faults.
    behaveWell();
    await press(tryAgain);
    expect(await screen.findByText(/^By .+: Sign up$/)).toBeOnTheScreen();
    expect(screen.getByText('Help me compare plans')).toBeOnTheScreen();
  },
);

test('whoever is signed out while their answers are saved leaves no word of them behind', async () => {
  const { store, hold } = await signIn('ada');
  await act(() => NavigationService.navigate('ageInHub', {}));
  await pressText('Answer 4 questions, get my checklist');
  await pressText('I know Medicare, and want to choose a plan');
  // Keeps the answer to the save back until `answer` is called, so that the sign-out happens while
  // the request is still running.
  const answer = hold('POST /medicareageinsvc/quiz');
  await pressText('Save for later');
  await act(() => signOut(store.dispatch, 'loginExpired', { endsByItself: true }));
  await pageIs('login');
  // Lets the late answer in only after the login page is on show. A message about the save would
  // now appear to somebody who is signed out.
  await act(async () => answer());
  expect(screen.queryByText(/couldn’t confirm that your answer is saved/)).toBeNull();
});

test('four questions can be left and taken up again, and bring a checklist whose ticks are saved or say so', async () => {
  await open('ada');
  await pressText('Answer 4 questions, get my checklist');
  await pressText('Continue');
  expect(await screen.findByText('Please choose an answer.')).toBeOnTheScreen();
  await pressText('I know Medicare, and want to choose a plan');
  // Only the first save fails. The second press on "Continue" sends the answer again without the
  // member choosing it anew, and goes on to the next question.
  orderMisbehaviour({ operation: 'postQuizResponse', status: 500, once: true });
  await pressText('Continue');
  expect(await screen.findByText(/couldn’t confirm that your answer is saved/)).toBeOnTheScreen();
  await pressText('Continue');
  await pressText('How Medicare works');
  await pressText('Save for later');
  await pressText('Leave');

  // Two questions were answered before leaving, so the quiz has to resume at the third, the one
  // that offers "Low costs".
  await pressText('Continue with my questions');
  await pressText('Low costs');
  await pressText('Continue');
  await pressText('As soon as I can');
  await pressText('Get my checklist');

  expect(await screen.findByText('2 things to do')).toBeOnTheScreen();
  orderMisbehaviour({ operation: 'postStandardChecklistResponse', status: 500, once: true });
  // Looks the box up anew at each call, since its state changes between the checks. `getByRole`
  // throws if several boxes match, so this also needs a single open task.
  const box = () => screen.getByRole('checkbox', { name: 'Done' });
  await press(box());
  expect(await screen.findByText(/couldn’t confirm that this is saved/)).toBeOnTheScreen();
  // A tick that couldn't be saved isn't shown as done, as `useTicks` adds the id only after a
  // success.
  expect(box()).not.toBeChecked();
  await press(box());
  expect(await screen.findByText('1 thing to do')).toBeOnTheScreen();
  expect(box()).toBeChecked();
});

test('a checklist that doesn’t come is never an empty one', async () => {
  // The answer arrives but holds nothing. It has to count as a failure with a way to retry, not as
  // a list without tasks.
  orderMisbehaviour({ operation: 'getStandardChecklistResponse', spoilt: 'empty', once: true });
  await open('kay');
  await pressText('See my checklist');
  await pressText('Try again');
  expect(await screen.findByText('9 things to do')).toBeOnTheScreen();
});

test('links open their section, and whoever follows one comes back', async () => {
  await open('ada', 'age_in_checklist');
  expect(await screen.findByText('Your list starts with four questions')).toBeOnTheScreen();

  await open('kay', 'age_in_checklist');
  await pressText('Learn what Medicare covers');
  await pressText('Learn more');
  expect(await screen.findByText(/help with daily life/)).toBeOnTheScreen();
  await press(screen.getByRole('button', { name: 'Back' }));
  // Kay's list has 9 tasks. Pressing "Learn more" ticks its task as well as opening the section,
  // so 8 are left when she comes back.
  expect(await screen.findByText('8 things to do')).toBeOnTheScreen();
});

test('a tablet on its side has all sections beside the one on show, and one group open at a time', async () => {
  jest.spyOn(landscape, 'useIsLandscape').mockReturnValue(true);
  await open('kay', 'age_in_checklist');
  // Searches only inside the menu, because the section beside it may contain the same words.
  const menu = within(await screen.findByLabelText('Go to'));
  const choose = (name: string) => press(menu.getByText(name));
  await choose('Documents and links');
  await choose('Videos');
  expect(await screen.findByText('Medicare in brief')).toBeOnTheScreen();
  await choose('Medicare explained');
  expect(menu.queryByText('Videos')).toBeNull();
  await choose('What Medicare costs');
  // A second press on the heading of the open group closes it, so its sections leave the menu.
  await choose('Medicare explained');
  expect(menu.queryByText('What Medicare costs')).toBeNull();
});
