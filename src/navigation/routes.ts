import type { ComponentProps, ComponentType } from 'react';

// A route's parameters are the properties of its container. A feature registers by one line here; until then whatever
// leads to it opens the page that says so.

const resources = () => import('@/features/resources/ResourcesContainer');
const webPage = () => import('@/features/pages/WebViewPage');
const errorPage = () => import('@/features/pages/DefaultErrorMessage');
const forceUpdate = () => import('@/features/pages/ForceUpdatePage');
const ComingSoonPage = () => import('@/features/pages/ComingSoonPage');

/** Before sign-in. The first route opens. */
export const SIGNED_OUT = {
  login: () => import('@/features/login/LoginContainer'),
  interstitialPage: () => import('@/features/interstitial/InterstitialContainer'),
  resources,
  overResources: resources,
  WebViewPageWithOutTabBar: webPage,
  defaultErrorMessage: errorPage,
  defaultLoginErrorMessage: errorPage,
  forceUpdate,
  ComingSoonPage,
} as const;

/** After sign-in. */
export const SIGNED_IN = {
  home: () => import('@/features/home/DashboardContainer'),
  interstitial: () => import('@/features/interstitial/InterstitialContainer'),
  pendingEmailVerification: () => import('@/features/account/PendingEmailVerification'),
  claims: () => import('@/features/claims/ClaimsContainer'),
  claimsDetail: () => import('@/features/claims/ClaimsDetailContainer'),
  appeals: () => import('@/features/claims/AppealsContainer'),
  authorizations: () => import('@/features/claims/AuthorizationsContainer'),
  hsa: () => import('@/features/savings/HsaContainer'),
  deductibles: () => import('@/features/spending/AccumulatorsContainer'),
  idCard: () => import('@/features/idCard/IdCardContainer'),
  benefits: () => import('@/features/benefits/BenefitsContainer'),
  dentalBenefits: () => import('@/features/benefits/DentalBenefitsContainer'),
  benefitsVideo: () => import('@/features/benefits/BenefitsVideoContainer'),
  WebViewPage: webPage,
  webView: webPage,
  webViewEnroll: webPage,
  MyView: webPage,
  MyEnrollView: webPage,
  WelcomeView: webPage,
  preBillWeb: webPage,
  defaultErrorMessage: errorPage,
  forceUpdate,
  ComingSoonPage,
} as const;

type Routes = typeof SIGNED_OUT & typeof SIGNED_IN;
export type RouteName = keyof Routes;

// biome-ignore lint/suspicious/noExplicitAny: a container may have any properties
type Container = ComponentType<any>;
type PropsOf<Load> = Load extends () => Promise<{ default: infer Screen extends Container }>
  ? ComponentProps<Screen>
  : never;

export type RouteParams<Name extends RouteName> = PropsOf<Routes[Name]>;
