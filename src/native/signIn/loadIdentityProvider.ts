import { SignInError } from './SignInError';

/** Loads the code for the provider's sign-in page, which the first screen doesn't wait for. */
export const loadIdentityProvider = () =>
  import('./identityProvider').catch(() => {
    throw new SignInError('offline');
  });
