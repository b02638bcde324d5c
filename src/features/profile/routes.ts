/**
 * Maps a route's name to a loader, so the screen's code is imported only when the loader is
 * called.
 */
export const routes = {
  emailAndMobileVerification: () => import('./verification/VerificationContainer'),
};
