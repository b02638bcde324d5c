/**
 * Maps route names to functions that import their page when called, so several names can share one
 * page. The entries under "everywhere" are spread into the tables for signed-in and signed-out
 * members alike.
 */
const webPage = () => import('./WebViewPage');
const errorPage = () => import('./DefaultErrorMessage');

const everywhere = {
  defaultErrorMessage: errorPage,
  forceUpdate: () => import('./ForceUpdatePage'),
  ComingSoonPage: () => import('@/module/ComingSoonPage'),
};

export const signedOutRoutes = {
  ...everywhere,
  defaultLoginErrorMessage: errorPage,
  WebViewPageWithOutTabBar: webPage,
};

export const routes = {
  ...everywhere,
  WebViewPage: webPage,
  webView: webPage,
  webViewEnroll: webPage,
  MyView: webPage,
  MyEnrollView: webPage,
  WelcomeView: webPage,
  preBillWeb: webPage,
  WebViewGoPaperless: () => import('./GoPaperlessPage'),
};
