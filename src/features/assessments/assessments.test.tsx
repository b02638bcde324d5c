/*
 * Checks resumeGroup as the compat module exports it, with the same table as assessments.test.ts,
 * and then the list page in the running app. The page tests go through open, which starts afresh,
 * enters as a sandbox member and navigates to the list.
 */
import { act, screen } from '@testing-library/react-native';
import { enter, openApp } from '@/app/appForTest';
import { pressText } from '@/app/signedInForTest';
import { resumeGroup } from '@/compat/assessments';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import type { AssessmentQuestion } from '@/services/member/assessments';
import { forgetAll } from '../../../sandbox/memory';
import { orderMisbehaviour } from '../../../sandbox/misbehaviour';

const question = (id: string, value = '', more: Partial<AssessmentQuestion> = {}): AssessmentQuestion => ({
  id,
  answers: [{ id: `${id}1`, value }],
  ...more,
});
const leadsTo = (...results: string[]) => ({ predicate: { facts: [{ answers: ['a1'], results }] } });

test.each([
  ['the first open question', [question('a', 'x'), question('b', 'x'), question('c')], 'a b c', 2],
  ['everything answered', [question('a', 'x'), question('b', 'x')], 'a b', 1],
  ['only words are missing', [question('a', 'x'), question('b', '', { type: 'text' })], 'a b', 0],
  ['an answer calls others in', [question('a', 'x', leadsTo('x', 'y')), question('b')], 'a x y b', 1],
  ['one that is there already', [question('a', 'x', leadsTo('b', 'x')), question('b', 'x')], 'a b x', 2],
])('goes on where the member has stopped: %s', (_case, questions, order, place) => {
  // The pool offers x and y to each row, but they join only if an answer leads to them. In the
  // last row b is there already, so it isn't added twice.
  const group = resumeGroup({ questions, branchingQuestions: [question('x'), question('y')] });
  expect(group.questions.map(({ id }) => id).join(' ')).toBe(order);
  expect(group.currentQuestionIndex).toBe(place);
});

async function open(member: string, params = {}) {
  forgetAll();
  await enter((await openApp()).store, member);
  await act(() => NavigationService.navigate('assessments', params));
}

test('a member finds the questions about their health, and answers them on a page of their own', async () => {
  await open('carl');
  await pressText('Your health this year');
  await screen.findByText('How you feel, what you take, and what is hard.');
  await pressText('Answer the questions');
  // The button opens the entry's link as it is. The pattern ends at the link's last word, so a
  // query such as the one added by the direct way in would fail here.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    params: { responseURL: expect.stringMatching(/hra-health-risk$/) },
  });
});

test('entries that say nothing are no list', async () => {
  // Once is enough: the first list comes back hollow, and the one after "Try again" is normal.
  orderMisbehaviour({ operation: 'getAssessmentList', spoilt: 'hollow', once: true });
  await open('carl');
  await pressText('Try again');
  expect(await screen.findByText('Your last visit')).toBeOnTheScreen();
});

test.each([
  ['carl', 'webView'],
  // Members who may only look at the plan can't answer the health questions.
  ['fay', 'assessments'],
])('%s, whom another page has sent to the questions, comes to %s', async (member, page) => {
  await open(member, { type: 'openHRA' });
  // Waits for the list first, since the route is 'assessments' from the start and the check for
  // fay would otherwise pass too early. For carl the list lies beneath the web page, hence the
  // hidden elements.
  await screen.findByText('Your last visit', { includeHiddenElements: true });
  expect(navigationRef.getCurrentRoute()?.name).toBe(page);
});
