import type { InitialState } from '@react-navigation/native';
import { login } from '@/session/login';
import { isPlanEntered } from '@/session/settings';

let last: InitialState | undefined;

export const keepPages = (pages: InitialState | undefined) => {
  last = pages;
};

/**
 * Where a member goes on whose pages the system has taken away and draws anew. Their session is still open: they find
 * the pages that they had, or the home where the sign-in has ended meanwhile.
 */
export function pagesLeft(root: object): InitialState | undefined {
  if (login.read(root).userInterstitialSuccess && last?.routes.at(-1)?.name === 'PrimaryStack') return last;
  return isPlanEntered(root) ? { routes: [{ name: 'PrimaryStack' }] } : undefined;
}
