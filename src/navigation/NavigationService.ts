import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationContainerRef,
  StackActions,
} from '@react-navigation/native';
import { Keyboard } from 'react-native';
import {
  getRoutes,
  type LinkedName,
  type RouteArguments,
  type RouteName,
  type RoutePage,
} from './routeTable';

type RootRoutes = { LoginStack: object | undefined; PrimaryStack: object | undefined };

export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** For the navigation container. Android may mount new pages before it unmounts the old: the new stay. */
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

/** Back ends may name features that the app doesn't know. A page then says that they are still to come. */
const pageIn = (side: object, { name, params }: Page): Page =>
  name in side ? { name, params } : { name: 'ComingSoonPage', params: { feature: name } };

/** Finds out whether the route belongs to the signed-in or the signed-out side. */
function targetOf(name: string, given: object | undefined, signedIn: boolean): Target {
  const { signedIn: SIGNED_IN, signedOut: SIGNED_OUT } = getRoutes();
  const isOnlySide = (side: object, other: object) => name in side && !(name in other);
  const isInside = signedIn ? !isOnlySide(SIGNED_OUT, SIGNED_IN) : isOnlySide(SIGNED_IN, SIGNED_OUT);
  return {
    side: isInside ? 'PrimaryStack' : 'LoginStack',
    page: pageIn(isInside ? SIGNED_IN : SIGNED_OUT, { name, params: given }),
  };
}

/** The path to a page through the navigators around it. */
function wayTo({ side, page: { name: screen, params } }: Target) {
  const route = { screen, params, pop: true };
  return side === 'PrimaryStack' ? { screen: 'dashboard', params: route } : route;
}

let isForced = false;

/** Moves without letting any page ask the member to stay. */
function force(move: () => void) {
  isForced = true;
  move();
  isForced = false;
}

/** Moves between the app's routes from anywhere. Does nothing until the navigators are ready. */
export const NavigationService = {
  /** An unknown page, or a missing parameter, does not compile. */
  navigate<Name extends RouteName>(...[name, params]: RouteArguments<Name>) {
    NavigationService.open<string>(name, params);
  },
  /** For routes whose names come from a back end. A string instead of parameters is ignored. */
  open<Name extends string>(name: LinkedName<Name>, params?: object | string) {
    if (!navigationRef.isReady()) return;
    // A new object, even with equal content, tells an open page that a link leads to it again.
    const given = typeof params === 'string' ? {} : { ...params };
    const target = targetOf(name, given, isSignedIn());
    const { side, page } = target;
    const stack = side === openSide()?.name ? openStack()?.key : undefined;
    // The page may be open below others. Only its own stack asks those before it closes them.
    if (stack) {
      const action = CommonActions.navigate(page.name, page.params, { pop: true });
      NavigationService.dispatch({ ...action, target: stack });
    } else navigationRef.navigate(side, wayTo(target));
  },
  /** Closes everything on the other side, whatever the member was doing: used at sign-in and sign-out. */
  replace<Name extends RouteName>(...[name, params]: RouteArguments<Name>) {
    NavigationService.replaceWith(name, params);
  },
  replaceWith(name: string, params?: object) {
    if (!navigationRef.isReady()) return;
    // Browsers keep the field that last had the focus in memory, and with it everything on its page.
    Keyboard.dismiss();
    const target = targetOf(name, params, isSignedIn() || !(name in getRoutes().signedOut));
    force(() => navigationRef.reset({ routes: [{ name: target.side, params: wayTo(target) }] }));
  },
  /** True while the session begins or ends: then no page may ask the member to stay. */
  isForced: () => isForced,
  /** Leaves only these signed-in pages open, with the last one on top. */
  openPages(...pages: RoutePage[]) {
    const opened = { index: pages.length - 1, routes: pages.map(page => pageIn(getRoutes().signedIn, page)) };
    const openStack = signedInStack()?.key;
    // Keeps the frame around the pages as it is.
    if (openStack) NavigationService.dispatch({ ...CommonActions.reset(opened), target: openStack });
    else {
      const state = { routes: [{ name: 'dashboard', state: opened }] };
      NavigationService.dispatch(CommonActions.reset({ routes: [{ name: 'PrimaryStack', state }] }));
    }
  },
  /** The same, but no page asks: the member has already agreed to lose what is on the others. */
  startWith(...pages: RoutePage[]) {
    force(() => NavigationService.openPages(...pages));
  },
  /** Closes all pages below the top one, which stays as it is. No page asks, since the member has agreed. */
  leaveOthers() {
    const stack = signedInStack();
    const top = stack?.routes.at(-1);
    if (!stack || !top) return;
    const action = { type: 'RESET', payload: { index: 0, routes: [top] }, target: stack.key };
    force(() => NavigationService.dispatch(action));
  },
  /** Back to the last open page of this route, whatever its parameters. If there is none, opens one. */
  returnTo<Name extends RouteName>(name: Name) {
    const pages = signedInStack()?.routes ?? [];
    const above = pages.length - 1 - pages.map(page => page.name).lastIndexOf(name);
    if (above === pages.length) NavigationService.open<string>(name);
    else if (above > 0) NavigationService.dispatch(StackActions.pop(above));
  },
  /** Goes back one page; from the first page, to the home or the sign-in. */
  goBack() {
    if (!navigationRef.isReady()) return;
    if (navigationRef.canGoBack()) navigationRef.goBack();
    else if (isSignedIn()) NavigationService.openPages({ name: 'home' });
    else NavigationService.replace('login');
  },
  dispatch(action: NavigationAction) {
    if (navigationRef.isReady()) navigationRef.dispatch(action);
  },
  /** The page on display. */
  getRouteName: (): string | undefined =>
    navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined,
  getNavState: () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined),
};
