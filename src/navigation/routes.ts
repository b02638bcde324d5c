import type { ComponentProps, ComponentType } from 'react';

// A route's parameters are the properties of its container. A feature registers by one line here; until then whatever
// leads to it opens the page that says so.

const resources = () => import('@/features/resources/ResourcesContainer');

/** Before sign-in. The first route opens. */
export const SIGNED_OUT = {
  login: () => import('@/features/login/LoginContainer'),
  interstitialPage: () => import('@/features/interstitial/InterstitialContainer'),
  resources,
  overResources: resources,
  defaultErrorMessage: () => import('@/features/pages/DefaultErrorMessage'),
  ComingSoonPage: () => import('@/features/pages/ComingSoonPage'),
} as const;

/** After sign-in. */
export const SIGNED_IN = {
  home: () => import('@/features/home/DashboardContainer'),
  interstitial: () => import('@/features/interstitial/InterstitialContainer'),
  defaultErrorMessage: () => import('@/features/pages/DefaultErrorMessage'),
  ComingSoonPage: () => import('@/features/pages/ComingSoonPage'),
} as const;

type Routes = typeof SIGNED_OUT & typeof SIGNED_IN;
export type RouteName = keyof Routes;

// biome-ignore lint/suspicious/noExplicitAny: a container may have any properties
type Container = ComponentType<any>;
type PropsOf<Load> = Load extends () => Promise<{ default: infer Screen extends Container }>
  ? ComponentProps<Screen>
  : never;

export type RouteParams<Name extends RouteName> = PropsOf<Routes[Name]>;
