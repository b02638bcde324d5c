import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationContainerRef,
  StackActions,
} from '@react-navigation/native';
import {
  getRoutes,
  type LinkedName,
  type RouteArguments,
  type RouteName,
  type RoutePage,
} from './routeTable';

type RootRoutes = { LoginStack: object | undefined; PrimaryStack: object | undefined };

export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** For the pages' own container. An Android that draws them anew takes the old ones away last: the new ones stay known. */
export function holdNavigation(container: NavigationContainerRef<RootRoutes> | null) {
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
}

interface Page {
  name: string;
  params?: object;
}

interface Target {
  side: keyof RootRoutes;
  page: Page;
}

const openSide = () => navigationRef.getRootState()?.routes.at(-1);
const isSignedIn = () => openSide()?.name === 'PrimaryStack';
const signedInStack = () => (isSignedIn() ? openSide()?.state?.routes[0]?.state : undefined);
const openStack = () => (isSignedIn() ? signedInStack() : openSide()?.state);

/** For `openPages`: a page whose name comes from a back end. */
export const linkedPage = (name: string, params?: object) => ({ name, params }) as RoutePage;

/** Back ends may name features that the app doesn't know. A page says so. */
const pageIn = (side: object, { name, params }: Page): Page =>
  name in side ? { name, params } : { name: 'ComingSoonPage', params: { feature: name } };

/** Which side of the sign-in has the route. */
function targetOf(name: string, given: object | undefined, signedIn: boolean): Target {
  const { signedIn: SIGNED_IN, signedOut: SIGNED_OUT } = getRoutes();
  const isOnlySide = (side: object, other: object) => name in side && !(name in other);
  const isInside = signedIn ? !isOnlySide(SIGNED_OUT, SIGNED_IN) : isOnlySide(SIGNED_IN, SIGNED_OUT);
  return {
    side: isInside ? 'PrimaryStack' : 'LoginStack',
    page: pageIn(isInside ? SIGNED_IN : SIGNED_OUT, { name, params: given }),
  };
}

/** The way to a page through the navigators that hold it. */
function wayTo({ side, page: { name: screen, params } }: Target) {
  const route = { screen, params, pop: true };
  return side === 'PrimaryStack' ? { screen: 'dashboard', params: route } : route;
}

let isForced = false;

/** Moves without asking any page that would hold the member back. */
function force(move: () => void) {
  isForced = true;
  move();
  isForced = false;
}

/** Moves between the app's routes from anywhere. Before the navigators are there, nothing happens. */
export const NavigationService = {
  /** A page that doesn't exist, or a parameter that it lacks, does not compile. */
  navigate<Name extends RouteName>(...[name, params]: RouteArguments<Name>) {
    NavigationService.open<string>(name, params);
  },
  /** For routes whose names come from a back end. A bare text in place of parameters names none of them. */
  open<Name extends string>(name: LinkedName<Name>, params?: object | string) {
    if (!navigationRef.isReady()) return;
    // Parameters of its own, however equal, tell an open page that a link leads to it again.
    const given = typeof params === 'string' ? {} : { ...params };
    const target = targetOf(name, given, isSignedIn());
    const { side, page } = target;
    const stack = side === openSide()?.name ? openStack()?.key : undefined;
    // A page may lie below others. Only its own stack asks these before it takes them away.
    if (stack) {
      const action = CommonActions.navigate(page.name, page.params, { pop: true });
      NavigationService.dispatch({ ...action, target: stack });
    } else navigationRef.navigate(side, wayTo(target));
  },
  /** Leaves nothing of the other side behind, whatever the member was doing: used at sign-in and sign-out. */
  replace<Name extends RouteName>(...[name, params]: RouteArguments<Name>) {
    NavigationService.replaceWith(name, params);
  },
  replaceWith(name: string, params?: object) {
    if (!navigationRef.isReady()) return;
    const target = targetOf(name, params, isSignedIn() || !(name in getRoutes().signedOut));
    force(() => navigationRef.reset({ routes: [{ name: target.side, params: wayTo(target) }] }));
  },
  /** While the session begins or ends, no page may hold the member back. */
  isForced: () => isForced,
  /** Leaves only these signed-in pages open, the last one on top. */
  openPages(...pages: RoutePage[]) {
    const opened = { index: pages.length - 1, routes: pages.map(page => pageIn(getRoutes().signedIn, page)) };
    const openStack = signedInStack()?.key;
    // What stands around the pages stays as it is.
    if (openStack) NavigationService.dispatch({ ...CommonActions.reset(opened), target: openStack });
    else {
      const state = { routes: [{ name: 'dashboard', state: opened }] };
      NavigationService.dispatch(CommonActions.reset({ routes: [{ name: 'PrimaryStack', state }] }));
    }
  },
  /** The same once the member has agreed to lose what is on the other pages: none of them asks again. */
  startWith(...pages: RoutePage[]) {
    force(() => NavigationService.openPages(...pages));
  },
  /** Takes away what lies below the page on top, which stays as it is. No page asks: the member has agreed to it. */
  leaveOthers() {
    const stack = signedInStack();
    const top = stack?.routes.at(-1);
    if (!stack || !top) return;
    const action = { type: 'RESET', payload: { index: 0, routes: [top] }, target: stack.key };
    force(() => NavigationService.dispatch(action));
  },
  /** Back to the last page of this route, whatever it was opened with. Where there is none, it opens. */
  returnTo<Name extends RouteName>(name: Name) {
    const pages = signedInStack()?.routes ?? [];
    const above = pages.length - 1 - pages.map(page => page.name).lastIndexOf(name);
    if (above === pages.length) NavigationService.open<string>(name);
    else if (above > 0) NavigationService.dispatch(StackActions.pop(above));
  },
  /** From a first page back to the home, or to the sign-in. */
  goBack() {
    if (!navigationRef.isReady()) return;
    if (navigationRef.canGoBack()) navigationRef.goBack();
    else NavigationService.replaceWith(isSignedIn() ? 'home' : 'login');
  },
  dispatch(action: NavigationAction) {
    if (navigationRef.isReady()) navigationRef.dispatch(action);
  },
  /** The page on show. */
  getRouteName: (): string | undefined =>
    navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined,
  getNavState: () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined),
};
