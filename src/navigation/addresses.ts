import type { NavigationState, PartialState } from '@react-navigation/native';
import { getRoutes } from './routeTable';

const FOLDER = 'page';

/** Browsers keep addresses in their history. Nobody reads there what care somebody has looked for. */
const TELL_OF_CARE = ['behavioralHealth', 'behavioralHealthDetail', 'maternity', 'specialty'];

/** What a page gets along that opens as well without it. */
const LESSER = ['comingFrom', 'reason', 'originalKey'];

/** The parameter with the address of the link that a page was opened by. It names a page, too. */
export const OPENED_BY = 'openedBy';

interface Page {
  name: string;
  params?: { screen?: string; [OPENED_BY]?: string };
}

/** Plans are chosen anew after each sign-in anyway. */
const hasAddress = ({ name, params = {} }: Page) =>
  name !== 'interstitial' &&
  (params[OPENED_BY] ||
    Object.entries(params).every(
      ([key, value]) => LESSER.includes(key) || value === undefined || (key === 'screen' && value),
    ));

/**
 * The address that a browser shows: the newest page above the home that opens by names alone. What else a page was opened
 * with, such as a claim's number, stands in no address and no history.
 */
export function addressOf(state: NavigationState | PartialState<NavigationState> | undefined): string {
  const side = state?.routes.at(-1);
  const [home, ...pages] = (side?.name === 'PrimaryStack' && side.state?.routes[0]?.state?.routes) || [];
  const page = home?.name === 'home' && pages.findLast(hasAddress);
  if (!page) return '/';
  const { name, params: { screen, [OPENED_BY]: link } = {} }: Page = page;
  if (link) return link;
  const names = screen && !TELL_OF_CARE.includes(screen) ? [name, screen] : [name];
  return `/${[FOLDER, ...names].map(encodeURIComponent).join('/')}`;
}

/** The page that such an address names. */
export function pageAt({ protocol, pathname }: URL) {
  const [folder, destination = '', screen] = pathname.split('/').filter(Boolean);
  const isAddress = /^https?:$/.test(protocol) && folder === FOLDER;
  if (!isAddress || !Object.hasOwn(getRoutes().signedIn, destination)) return undefined;
  return { destination, params: screen ? { screen } : {} };
}
