/**
 * Loads the container only when the route is first opened.
 */
export const routes = { feedbackTool: () => import('./FeedbackToolContainer') };
