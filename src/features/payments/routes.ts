export const routes = {
  Payments: () => import('./PaymentsContainer'),
};
