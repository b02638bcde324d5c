/*
 * Runs the onboarding through the app's pages against the sandbox, then checks the functions for
 * survey pages, replies and films with small tables of cases. A page test signs a member in, opens
 * a screen through NavigationService, presses texts and waits for others to appear. Spies on
 * recordStep and on the analytics functions collect what was reported along the way. Faults are
 * ordered from the sandbox ahead of the request that should fail. Spies and faults are shared by
 * the tests, so both are reset before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, pressText, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import * as analytics from '@/services/analytics';
import { signOut } from '@/session/signOut';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import * as progress from '../../../sandbox/onboarding/progress';
import { unboxYourPlan } from './state';
import { mapSSKYData } from './summary/videos';
import { resumeAt, SURVEY_PAGES, skipFrom } from './survey/pages';
import { reviewOf } from './survey/reviews';

/**
 * A spy without its own implementation still calls the original, so steps continue to reach the
 * sandbox while their arguments are kept for the checks.
 */
const recordStep = jest.spyOn(progress, 'recordStep');
const counted = [jest.spyOn(analytics, 'sendEvent'), jest.spyOn(analytics, 'sendAdobeEvent')];
/**
 * Keeps the order of the calls, so comparing the result with a full list checks the sequence of
 * steps as well as their presence.
 */
const recorded = () => recordStep.mock.calls.map(([, { subSubCapability }]) => subSubCapability);

beforeEach(() => {
  // Lifts faults that an earlier test ordered, which would otherwise spoil the sign-in of the next
  // one.
  behaveWell();
  // Empties the recorded calls but leaves the spies attached. Restoring the mocks instead would
  // detach them, as they are created once for the whole suite.
  jest.clearAllMocks();
});
// Stands in a hook so that the real clock returns even when a test with fake timers fails halfway.
afterEach(() => jest.useRealTimers());

type Link = Parameters<typeof NavigationService.navigate<'unboxYourPlan'>>[1];
const open = (link: Link = {}) => act(async () => NavigationService.navigate('unboxYourPlan', link));
const appears = async (text: string | RegExp) => expect(await screen.findByText(text)).toBeOnTheScreen();

const FIRST = 'How would you rate your health in general?';
const SECOND = 'What would you like to do for your health?';
const SUBMIT = 'postHRAQuestionarySubmitRequest';

test('an answer leaves with its page: the next device asks only the rest, and no statistics hear of it', async () => {
  const { store } = await signIn('ivo');
  await open({ screen: 'Questionary' });
  await pressText('Continue');
  await appears(/^Choose the answer that fits best/);
  await pressText('Poor');
  await appears('1-800-555-0140');
  await pressText('Continue');
  await appears(SECOND);

  // Leaving and entering again plays the part of the next device. "Question 1 of 1" then proves
  // that the page answered before is no longer counted or asked.
  await act(() => signOut(store.dispatch));
  await enter(store, 'ivo');
  await pageIs('home');
  await open({ screen: 'Questionary' });
  await appears('Question 1 of 1');
  await appears(SECOND);
  await pressText('Stop smoking');
  await pressText('Continue');
  // Ordered just before the survey ends: the closing page and the remaining tasks have to appear
  // even though this request fails.
  orderMisbehaviour({ operation: 'getUbypPZNContentReq', status: 500 });
  await pressText('Not now');
  await appears('That’s all about your health for now');
  await appears('Explore your plan');
  expect(recorded()).toContain('HEALTH_SURVEY_COMPLETED');
  // Gathers the arguments of both analytics spies and the second argument of each recorded step
  // into one string, so a single search covers them all.
  const heard = JSON.stringify([
    counted.map(({ mock }) => mock.calls),
    recordStep.mock.calls.map(([, e]) => e),
  ]);
  // Shows that the string does hold the survey's events. Without this, the search for answers
  // below would also pass if nothing had been reported.
  expect(heard).toContain('health_survey_completed');
  expect(heard).not.toMatch(/poor|smoking/i);
  await pressText('Back to home');
  await pageIs('home');
});

test.each([
  ['refused', { refuses: true }, /^Your answer wasn’t saved/, 'Continue'],
  ['lost', { status: 504, done: true }, /^We don’t know yet/, 'Try again'],
])('a %s answer doesn’t count as sent, and can be sent again', async (_name, fault, words, button) => {
  await signIn('ivo');
  await open({ screen: 'Questionary' });
  await pressText('Good');
  // The fault applies once, so the first attempt fails and the second press goes through. The
  // question must stay on the page in between.
  orderMisbehaviour({ operation: SUBMIT, once: true, ...fault });
  await pressText('Continue');
  await appears(words);
  await appears(FIRST);
  await pressText(button);
  await appears(SECOND);
  // Members who leave and return continue there.
  await press(screen.getByLabelText('Back'));
  await open({ screen: 'Questionary' });
  await appears(SECOND);
});

test('without the list of tasks none closes, and none counts as done', async () => {
  orderMisbehaviour({ operation: 'getFeatureInit', spoilt: 'hollow' });
  await signIn('ivo');
  await open({ screen: 'Questionary' });
  const again = await screen.findByText('Try again');
  // Lifting the fault before the press lets the same button load the list. Until then the page
  // offers "Try again" in place of the questions.
  behaveWell();
  await press(again);
  await appears(FIRST);
  await press(screen.getByLabelText('Back'));
  await open();
  await appears('About 12 minutes');
  expect(screen.queryByText('Done')).toBeNull();
});

test.each([
  ['is told a moment after the last task', false],
  ['is never told in the name of the next member', true],
])('that all is done %s', async (_name, leaves) => {
  const { store } = await signIn('ivo');
  const { accountSetUpCompleted, exploreMyPlanCompleted } = unboxYourPlan.actions;
  // Completes the other two tasks directly in the store, so that skipping the questions below
  // finishes the last one.
  await act(() => {
    store.dispatch(accountSetUpCompleted(true));
    store.dispatch(exploreMyPlanCompleted(true));
  });
  await open({ screen: 'Questionary' });
  await pressText('Skip the questions');
  // Starts only after the earlier pages have loaded. With `advanceTimers` the fake clock also
  // moves along with real time, so the waits for texts don't hang.
  jest.useFakeTimers({ advanceTimers: true });
  await pressText('Not now');
  await appears('That’s all about your health for now');
  await (leaves ? act(async () => signOut(store.dispatch)) : pressText('Back to home'));
  // Moves past the delay before the completion is recorded. If the member has signed out by then,
  // UBYP_COMPLETE must not appear.
  await act(async () => jest.advanceTimersByTime(3000));
  expect(recorded().includes('UBYP_COMPLETE')).toBe(!leaves);
});

test('whoever has yet to choose a doctor is not told that all is done', async () => {
  const { store } = await signIn('ivo');
  const { accountSetUpCompleted, exploreMyPlanCompleted, healthSurveyCompleted } = unboxYourPlan.actions;
  // Completes the three tasks that have cards and leaves the choice of a doctor open, which is
  // enough to keep the page at "Nearly done".
  await act(() => {
    for (const complete of [accountSetUpCompleted, exploreMyPlanCompleted, healthSurveyCompleted])
      store.dispatch(complete(true));
  });
  await open();
  await appears('Nearly done');
});

test('who only looks after Bea reads her questions, and answers none', async () => {
  await signIn('fay');
  await open({ screen: 'Questionary' });
  await appears('Only Bea can answer. You can read the questions.');
  await fireEvent.press(screen.getByText('Poor'));
  // For a member who may answer, "Poor" brings up this number, as in the first test. Its absence
  // shows that the press chose nothing.
  expect(screen.queryByText('1-800-555-0140')).toBeNull();
  await pressText('Continue');
  await appears(SECOND);
  await pressText('Skip the questions');
  await pressText('Not now');
  await pageIs('home');
  expect(recorded()).toEqual([]);
});

test('who is new to Medicare starts here, and learns of an assessment that is not done by reading', async () => {
  forgetAll();
  await enter((await openApp()).store, 'jo');
  await pageIs('onBoarding');
  await appears('About 20 minutes');
  await pressText('Tell us about your health');
  await pressText('Start with my health');
  await pressText('What will you ask?');
  await appears(/^How you feel, which medicines/);
  await pressText('Continue');
  await appears('You know what to expect');
  await appears('Call 1-800-555-0100');
  expect(screen.queryByText('Tell us about your health')).toBeNull();
  await appears('Answer the questions');
  // Reading to the end does record HEALTH_SURVEY_COMPLETED, yet the list still offers the task
  // afterwards, because the selectors don't count an assessment that was only read about.
  expect(recorded()).toEqual([
    'DASHBOARD_LANDING',
    'EDUCATION_PAGE',
    'EDUCATION_ACCORDION_2_OPEN',
    'EDUCATION_CONTINUE',
    'HEALTH_SURVEY_COMPLETED',
  ]);
  await pressText('Back to home');
  await pageIs('home');
  await open();
  await appears('Tell us about your health');
  expect(screen.queryByText('Done')).toBeNull();
});

test('who wants to hear no more of the first steps still finds them', async () => {
  const { store } = await signIn('ivo');
  await pressText('Don’t ask again');
  await act(() => signOut(store.dispatch));
  await enter(store, 'ivo');
  await pageIs('home');
  await open();
  // The hidden tasks are back with their full time: 5 + 5 + 2 minutes.
  await appears('About 12 minutes');
  await appears('Set up your account');
  // The home no longer shows them.
  expect(screen.queryByText(/find these tasks on your home page/)).toBeNull();
  await open({ screen: 'Questionary' });
  await pressText('Skip the questions');
  await pressText('Not now');
  await appears(/^What’s left can wait/);
});

/**
 * Relies on the order of SURVEY_PAGES: the assessment has to stay third for the tables below to
 * make sense.
 */
const [ONE, TWO, ASSESSMENT] = SURVEY_PAGES;

test.each([
  ['', [TWO, ASSESSMENT], TWO],
  ['Personal Health Assessment', SURVEY_PAGES, ASSESSMENT],
  ['health survey completed', [ASSESSMENT], 'end'],
  ['health survey completed', [], undefined],
])('who left the survey at "%s" with %j to come goes on with %s', (lastVisited, pages, place) => {
  // The place last visited can outweigh the pages to come: "Personal Health Assessment" leads to
  // ASSESSMENT although ONE and TWO are still in the list.
  expect(resumeAt(pages, lastVisited)).toBe(place);
});

test.each([
  [ONE, SURVEY_PAGES, {}, ASSESSMENT],
  [ONE, [ONE, TWO], {}, 'end'],
  [ASSESSMENT, SURVEY_PAGES, {}, 'end'],
  [TWO, SURVEY_PAGES, { flags: { isFuture: true } }, 'end'],
  [ONE, SURVEY_PAGES, { flags: { isPreACA: true }, segment: 'INDIVIDUAL under 65' }, 'end'],
  [ONE, SURVEY_PAGES, { flags: { isPreACA: true }, segment: 'Small Group' }, ASSESSMENT],
])('skipping %s of %j for %j leads to %s', (page, pages, plan, place) => {
  // The empty flags are a default that a case with its own flags replaces. Skipping ONE passes
  // over TWO as well and leads to ASSESSMENT, or to "end" if the list has no assessment.
  expect(skipFrom(page, pages, { flags: {}, ...plan })).toBe(place);
});

test.each([
  ['excellent', false, 'top'],
  ['good', true, 'bottom'],
  ['fair', false, 'bottom'],
  ['unheard_of', false, undefined],
])('who feels %s, always with a nurse: %s, reads the %s reply', (rating, alwaysHasNurse, reply) => {
  // The rating is the end of the option's key. A rating that isn't known gives undefined instead
  // of a default reply.
  expect(reviewOf(`ubyp_general_health_question_a1_opt_${rating}`, alwaysHasNurse)).toBe(reply);
});

test('films stand in their order under the last heading', () => {
  const item = (id: string, ordinal: number, header: string) => ({ id, ordinal, body: { header } });
  // Two items are headings, and the later one, "New", wins. The films are sorted by ordinal, so
  // "Save" (1) comes before "Welcome" (2) although it arrives after it, and "something else" is
  // left out.
  const { header, subHeader, videos } = mapSSKYData([
    item('header_1', 0, 'Old'),
    item('all_set_ssky_onboarding', 2, 'Welcome'),
    item('all_set_ssky_header', 0, 'New'),
    item('all_set_ssky_cost_savings', 1, 'Save'),
    item('something else', 3, ''),
  ]);
  expect([header, subHeader, ...videos.map(({ content }) => content)]).toEqual([
    'New',
    '',
    'Save',
    'Welcome',
  ]);
});
