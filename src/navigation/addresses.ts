import type { NavigationState, PartialState } from '@react-navigation/native';
import { getRoutes } from './routeTable';

const FOLDER = 'page';

/** Browsers keep addresses in their history, which mustn't show what care somebody has looked for. */
const TELL_OF_CARE = ['behavioralHealth', 'behavioralHealthDetail', 'maternity', 'specialty'];

const tellsOfCare = (screen: unknown) => TELL_OF_CARE.some(page => page === screen);

/** These pages tell what somebody has just done, or has to do. A stranger's link mustn't make the app say so. */
const isOnlyTold = (name = '') => /confirm|success|^scheduleDetails$|^forceUpdate$/i.test(name);

/** Parameters that a page doesn't need in order to open. */
const LESSER = ['comingFrom', 'reason', 'originalKey'];

/** The parameter with the address of the link that opened a page. That link can serve as its address. */
export const OPENED_BY = 'openedBy';

interface Page {
  name: string;
  params?: { screen?: string; [OPENED_BY]?: string };
}

/** The home and the choice of a plan have no address, because they come up after each sign-in anyway. */
const hasAddress = ({ name, params = {} }: Page) =>
  !['home', 'interstitial'].includes(name) &&
  !isOnlyTold(name) &&
  !isOnlyTold(params.screen) &&
  (params[OPENED_BY] ||
    Object.entries(params).every(
      ([key, value]) => LESSER.includes(key) || value === undefined || (key === 'screen' && value),
    ));

/** The pages with which tabs begin. What comes up before the home, such as terms and questions, does so again by itself. */
const FIRST = ['home', 'findCare'];

/**
 * The address that a browser shows: the newest page above the home that can be opened by names alone. Other
 * parameters, such as a claim's number, never get into an address or the history.
 */
export function addressOf(state: NavigationState | PartialState<NavigationState> | undefined): string {
  const side = state?.routes.at(-1);
  const pages = (side?.name === 'PrimaryStack' && side.state?.routes[0]?.state?.routes) || [];
  const page = FIRST.includes(pages[0]?.name ?? '') && pages.findLast(hasAddress);
  if (!page) return '/';
  const { name, params: { screen, [OPENED_BY]: link } = {} }: Page = page;
  const tells = tellsOfCare(screen);
  if (link && !tells) return link;
  const names = screen && !tells ? [name, screen] : [name];
  return `/${[FOLDER, ...names].map(encodeURIComponent).join('/')}`;
}

/** The page at such an address. */
export function pageAt({ protocol, pathname }: URL) {
  const [folder, destination = '', screen] = pathname.split('/').filter(Boolean);
  const isAddress = /^https?:$/.test(protocol) && folder === FOLDER;
  if (!isAddress || isOnlyTold(destination) || !Object.hasOwn(getRoutes().signedIn, destination))
    return undefined;
  return { destination, params: screen && !isOnlyTold(screen) ? { screen } : {} };
}
