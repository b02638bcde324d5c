import { SignInError } from '@/native/signIn/SignInError';

/** What opens a plan. Its code comes once the first screen stands. */
export const loadSessionStart = () =>
  import('./startSession').catch(() => {
    throw new SignInError('offline');
  });
