import { SignInError } from '@/native/signIn/SignInError';

/** Loads the code that opens a plan. It isn't needed until the first screen is visible. */
export const loadSessionStart = () =>
  import('./startSession').catch(() => {
    throw new SignInError('offline');
  });
