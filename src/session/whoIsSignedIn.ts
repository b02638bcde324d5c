import { login } from './login';
import { savedFor } from './savedFor';

/** The person's party ID, whichever plan is open; null after a sign-out. */
export const whoIsSignedIn = (root: object) =>
  login.read(root).userInterstitialSuccess ? savedFor.read(root).partyId : null;
