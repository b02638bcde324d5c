/**
 * Maps page names to functions that import their components on demand.
 */
export const routes = {
  dedicatedVideoPage: () => import('./DedicatedVideoContainer'),
  videoPlayer: () => import('./VideoPlayer'),
};
