import type { InitialState } from '@react-navigation/native';
import { login } from '@/session/login';
import { isPlanEntered } from '@/session/settings';

let last: InitialState | undefined;

export const keepPages = (pages: InitialState | undefined) => {
  last = pages;
};

/**
 * For a member whose pages the system has removed and draws anew during their session: their last pages, or
 * the home if the sign-in has been completed meanwhile.
 */
export function pagesLeft(root: object): InitialState | undefined {
  if (login.read(root).userInterstitialSuccess && last?.routes.at(-1)?.name === 'PrimaryStack') return last;
  return isPlanEntered(root) ? { routes: [{ name: 'PrimaryStack' }] } : undefined;
}
