export const routes = { hsa: () => import('./HsaContainer') };
