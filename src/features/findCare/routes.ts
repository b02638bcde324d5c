export const routes = { findCare: () => import('./FindCareContainer') };
