/*
 * Serves the health survey of the onboarding tour, stores its answers in the member's progress,
 * and picks the words shown around it. Answers are checked against the same questions that were
 * sent out.
 */
import { onboardingOperations } from '../../src/services/member/onboarding';
import { checkMayChange } from '../account/rights';
import { answer, refuse } from '../answering';
import { progressOf } from '../onboarding/progress';
import { assessmentWords, summaryWords, surveyQuestions } from '../onboarding/survey';

answer(onboardingOperations, {
  getHRAQuestionaryRequest: () => ({ data: { ubypHRAQuestions: { questions: [...surveyQuestions] } } }),
  postHRAQuestionarySubmitRequest: call => {
    checkMayChange(call);
    const { questionId, answerIds } = call.request;
    const question = surveyQuestions.find(other => other.questionId === questionId);
    // For an unknown question this is never true, so its answers are refused below.
    const isKnown = (id: string) => question?.answers?.some(({ answerId }) => answerId === id);
    // The length check is needed because every() accepts an empty list.
    if (!answerIds?.length || !answerIds.every(isKnown)) throw refuse(400, 'This was not asked');
    // Answering again replaces the earlier answers to that question.
    progressOf(call).answers.set(questionId, answerIds);
    return { responseCode: '0', data: {} };
  },
  getUbypPZNContentReq: ({ request: { contentPath = '', locale } }) => {
    const language = locale === 'es' ? 'es' : 'en';
    return { data: (contentPath.endsWith('all_set_pg_1') ? summaryWords : assessmentWords)[language] };
  },
});
