export const routes = { dedicatedVideoPage: () => import('./DedicatedVideoContainer') };
