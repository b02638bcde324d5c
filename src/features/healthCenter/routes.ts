export const routes = {
  careLaunchpad: () => import('./CareLaunchpadContainer'),
  CommonPdfPage: () => import('./CommonPdfContainer'),
};
