export const routes = { home: () => import('./DashboardContainer') };
