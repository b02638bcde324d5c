export const routes = { SupportScreen: () => import('./SupportContainer') };
