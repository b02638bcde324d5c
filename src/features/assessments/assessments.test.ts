/*
 * Checks that resumeGroup puts the questions in order, adds those an answer calls for, and finds
 * the index to go on from.
 */
import type { AssessmentQuestion } from '@/services/member/assessments';
import { resumeGroup } from './selectors';

const question = (id: string, value = '', more: Partial<AssessmentQuestion> = {}): AssessmentQuestion => ({
  id,
  answers: [{ id: `${id}1`, value }],
  ...more,
});
/**
 * 'a1' is the id that question gives the single answer of 'a', so these facts apply to that
 * question.
 */
const leadsTo = (...results: string[]) => ({ predicate: { facts: [{ answers: ['a1'], results }] } });

test.each([
  ['the first open question', [question('a', 'x'), question('b', 'x'), question('c')], 'a b c', 2],
  ['everything answered', [question('a', 'x'), question('b', 'x')], 'a b', 1],
  ['only words are missing', [question('a', 'x'), question('b', '', { type: 'text' })], 'a b', 0],
  ['an answer calls others in', [question('a', 'x', leadsTo('x', 'y')), question('b')], 'a x y b', 1],
  ['one that is there already', [question('a', 'x', leadsTo('b', 'x')), question('b', 'x')], 'a b x', 2],
])('goes on where the member has stopped: %s', (_case, questions, order, place) => {
  // In the fourth row, x and y come in after a, and x at index 1 is the first open one.
  const group = resumeGroup({ questions, branchingQuestions: [question('x'), question('y')] });
  expect(group.questions.map(({ id }) => id).join(' ')).toBe(order);
  expect(group.currentQuestionIndex).toBe(place);
});
