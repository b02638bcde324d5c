import { SignInError } from './SignInError';

/** The way to the provider's sign-in page. Its code comes once the first screen stands. */
export const loadIdentityProvider = () =>
  import('./identityProvider').catch(() => {
    throw new SignInError('offline');
  });
