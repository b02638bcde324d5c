import type { InitialState } from '@react-navigation/native';
import { login } from '@/session/login';
import { isPlanEntered, settings } from '@/session/settings';

let last: InitialState | undefined;

export const keepPages = (pages: InitialState | undefined) => {
  last = pages;
};

/** The sign-in page, as the end of a session has left it. */
const afterSession = (userId: string): InitialState => ({
  routes: [{ name: 'LoginStack', params: { screen: 'login', params: { origin: 'loginExpired', userId } } }],
});

/**
 * For a member whose pages the system has removed and draws anew during their session: their last pages, or
 * the home if the sign-in has been completed meanwhile.
 */
export function pagesLeft(root: object): InitialState | undefined {
  const { userInterstitialSuccess, username } = login.read(root);
  const isSignedIn = userInterstitialSuccess !== null;
  if (isSignedIn && last?.routes.at(-1)?.name === 'PrimaryStack') return last;
  if (!isSignedIn && settings.read(root).languageLeft) return afterSession(username ?? '');
  return isPlanEntered(root) ? { routes: [{ name: 'PrimaryStack' }] } : undefined;
}
