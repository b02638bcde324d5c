export const routes = { deductibles: () => import('./AccumulatorsContainer') };
