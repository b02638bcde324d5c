import type { InitialState } from '@react-navigation/native';
import { login } from '@/session/login';
import { isPlanEntered, settings } from '@/session/settings';

let last: InitialState | undefined;

/** Without the names of the pages that were opened first: they would open again instead of the last ones. */
const withoutFirst = (pages: InitialState): InitialState => ({
  ...pages,
  routes: pages.routes.map(route =>
    route.state
      ? { ...route, params: { ...route.params, screen: undefined }, state: withoutFirst(route.state) }
      : route,
  ),
});

export const keepPages = (pages: InitialState | undefined) => {
  last = pages && withoutFirst(pages);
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
