/*
 * Reads assessments from the state and works out where the member continues. getInitialGroup takes
 * the first unfinished group and passes it to resumeGroup, which adds follow-up questions through
 * determineBranchQ.
 */
import { createSelector } from 'reselect';
import { assessment } from '@/features/assessments/state';
import type { AssessmentAnswer, AssessmentGroup, AssessmentQuestion } from '@/services/member/assessments';

export const getPermissions = (root: object) =>
  assessment.read(root).assessmentsInitSuccess?.data?.rules ?? null;

/**
 * An empty list counts as none, so callers have just undefined to check.
 */
export function getAssessmentListData(root: object) {
  const list = assessment.read(root).assessmentListSuccess?.data;
  return list?.length ? list : undefined;
}

export function getAssessment(root: object) {
  const detail = assessment.read(root).assessmentSuccess?.data;
  return detail?.groups?.length ? detail : undefined;
}

/**
 * An answer is chosen if its value is truthy; a question without answers gives an empty list.
 */
const chosenIn = ({ answers = [] }: AssessmentQuestion) => answers.filter(({ value }) => value);

/** The further questions that the chosen answers lead to, without duplicates. */
export function determineBranchQ(
  predicate: AssessmentQuestion['predicate'],
  chosen: readonly AssessmentAnswer[],
): string[] {
  // One chosen answer is enough to meet a fact.
  const met = (predicate?.facts ?? []).filter(({ answers = [] }) =>
    chosen.some(({ id = '' }) => answers.includes(id)),
  );
  // A Set keeps the order of first appearance, which decides the order of insertion.
  return [...new Set(met.flatMap(({ results = [] }) => results))];
}

/**
 * The group, with the questions that its answers lead to inserted after theirs, and the index of the question to
 * continue with.
 */
export function resumeGroup(group: AssessmentGroup) {
  // A copy, because splicing would otherwise change the group in the store.
  const questions = [...(group.questions ?? [])];
  let currentQuestionIndex = 0;
  // The length is read anew each round, so inserted questions are visited too. If the answered
  // question 0 leads to q9, q9 goes in at 1 and, being unanswered, is where the member continues.
  for (let place = 0; place < questions.length; place++) {
    const question = questions[place] as AssessmentQuestion;
    const chosen = chosenIn(question);
    for (const [turn, id] of determineBranchQ(question.predicate, chosen).entries()) {
      const known = questions.findIndex(other => other.id === id);
      const called = group.branchingQuestions?.find(other => other.id === id);
      if (known >= 0) questions[known] = { ...questions[known], mark: false };
      else if (called) questions.splice(place + 1 + turn, 0, { ...called, mark: false });
    }
    // Text questions may stay empty, so they don't stop the search.
    if (!chosen.length && question.type !== 'text')
      return { ...group, questions, currentQuestionIndex: place };
    // With three questions all answered, the member continues at index 2, the last one.
    if (chosen.length && place === questions.length - 1) currentQuestionIndex = place;
  }
  return { ...group, questions, currentQuestionIndex };
}

/** Where the member continues: the first group that isn't finished. */
export const getInitialGroup = createSelector([getAssessment], detail => {
  // Without an open group the result is an empty object, not undefined.
  const open = detail?.groups?.find(({ isComplete }) => !isComplete);
  return open ? resumeGroup(open) : {};
});
