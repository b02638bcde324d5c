import type { AuthRequest } from 'expo-auth-session';
import { ATTEMPT } from './cameBack.web';
import { SignInError } from './SignInError';

export { redirectUri } from './cameBack.web';

/** The provider's page takes the place of the app's, and leads back to it. */
export async function openPage({ url, state, codeVerifier }: AuthRequest): Promise<never> {
  // The browser would show its own error in place of the app.
  if (!navigator.onLine) throw new SignInError('offline');
  const page = location.pathname + location.search;
  sessionStorage.setItem(ATTEMPT, JSON.stringify({ state, codeVerifier, page }));
  location.assign(url ?? '');
  return new Promise(() => {});
}

export const onLateReturn = () => () => {};
