const assessments = () => import('./AssessmentsContainer');

/** The questionnaires have pages of their own, which open from their entries in the list. */
export const routes = { assessments, assessment: assessments };
