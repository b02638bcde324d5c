export const routes = { idCard: () => import('./IdCardContainer') };
