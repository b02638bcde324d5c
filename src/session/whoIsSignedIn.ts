import { login } from './login';
import { savedFor } from './savedFor';

/** The same person with another plan is still the same; nobody after a sign-out. */
export const whoIsSignedIn = (root: object) =>
  login.read(root).userInterstitialSuccess ? savedFor.read(root).partyId : null;
