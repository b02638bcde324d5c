const assessments = () => import('./AssessmentsContainer');

/** The questions themselves stand on pages of their own: their entry in the list leads there. */
export const routes = { assessments, assessment: assessments };
