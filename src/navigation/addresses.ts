import type { NavigationState, PartialState } from '@react-navigation/native';
import { getRoutes } from './routeTable';

const FOLDER = 'page';

/** What a page gets along that opens as well without it. */
const LESSER = ['comingFrom', 'reason', 'originalKey'];

interface Page {
  name: string;
  params?: { screen?: string };
}

/** Plans are chosen anew after each sign-in anyway. */
const opensByName = ({ name, params }: Page) =>
  name !== 'interstitial' &&
  Object.entries(params ?? {}).every(
    ([key, value]) => LESSER.includes(key) || value === undefined || (key === 'screen' && value),
  );

/**
 * The address that a browser shows: the newest page above the home that opens by names alone. What else a page was opened
 * with, such as a claim's number, stands in no address and no history.
 */
export function addressOf(state: NavigationState | PartialState<NavigationState> | undefined): string {
  const side = state?.routes.at(-1);
  const [home, ...pages] = (side?.name === 'PrimaryStack' && side.state?.routes[0]?.state?.routes) || [];
  const page = home?.name === 'home' && pages.findLast(opensByName);
  if (!page) return '/';
  const { name, params }: Page = page;
  return `/${[FOLDER, name, ...(params?.screen ? [params.screen] : [])].map(encodeURIComponent).join('/')}`;
}

/** The page that such an address names. */
export function pageAt({ protocol, pathname }: URL) {
  const [folder, destination = '', screen] = pathname.split('/').filter(Boolean);
  const isAddress = /^https?:$/.test(protocol) && folder === FOLDER;
  if (!isAddress || !Object.hasOwn(getRoutes().signedIn, destination)) return undefined;
  return { destination, params: screen ? { screen } : {} };
}
