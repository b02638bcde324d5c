export const routes = {
  assessments: () => import('./AssessmentsListView'),
  /** The questions themselves stand on pages of their own: their entry leads there. */
  assessment: () => import('./AssessmentsListView'),
};
