import { CommonActions, createNavigationContainerRef, type NavigationAction } from '@react-navigation/native';
import { type RouteName, type RouteParams, SIGNED_IN, SIGNED_OUT } from './routes';

type RootRoutes = { LoginStack: object | undefined; PrimaryStack: object | undefined };

export const navigationRef = createNavigationContainerRef<RootRoutes>();

interface Target {
  stack: keyof RootRoutes;
  params: object;
}

const isSignedIn = () => navigationRef.getRootState()?.routes.at(-1)?.name === 'PrimaryStack';

/** The way to a route through the navigators that hold it. What has no screen yet leads to the page that says so. */
export function targetOf(name: string, params: object | undefined, signedIn: boolean): Target {
  const stack = name in SIGNED_OUT && !(signedIn && name in SIGNED_IN) ? 'LoginStack' : 'PrimaryStack';
  const known = name in SIGNED_OUT || name in SIGNED_IN;
  const route = { screen: known ? name : 'ComingSoonPage', params, pop: true };
  if (!known && !signedIn) return { stack: 'LoginStack', params: route };
  return stack === 'LoginStack'
    ? { stack, params: route }
    : { stack, params: { screen: 'dashboard', params: route } };
}

type Arguments<Name extends RouteName> =
  Partial<RouteParams<Name>> extends RouteParams<Name>
    ? [name: Name, params?: RouteParams<Name>]
    : [name: Name, params: RouteParams<Name>];

/** Moves between the app's routes from anywhere. Before the navigators are there, nothing happens. */
export const NavigationService = {
  navigate<Name extends RouteName>(...[name, params]: Arguments<Name>) {
    NavigationService.open(name, params);
  },
  /** For routes whose names come from the back end. */
  open(name: string, params?: object) {
    if (!navigationRef.isReady()) return;
    const target = targetOf(name, params, isSignedIn());
    navigationRef.navigate(target.stack, target.params);
  },
  /** Leaves nothing of the other side behind: used at sign-in and sign-out. */
  replace<Name extends RouteName>(...[name, params]: Arguments<Name>) {
    NavigationService.replaceWith(name, params);
  },
  replaceWith(name: string, params?: object) {
    if (!navigationRef.isReady()) return;
    const target = targetOf(name, params, isSignedIn() || !(name in SIGNED_OUT));
    navigationRef.reset({ routes: [{ name: target.stack, params: target.params }] });
  },
  /** Leaves only these signed-in pages open, the last one on top. */
  openPages(...pages: { name: string; params?: object }[]) {
    const routes = pages.map(({ name, params }) => ({
      name: name in SIGNED_IN ? name : 'ComingSoonPage',
      params,
    }));
    const state = { routes: [{ name: 'dashboard', state: { index: routes.length - 1, routes } }] };
    NavigationService.dispatch(CommonActions.reset({ routes: [{ name: 'PrimaryStack', state }] }));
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
