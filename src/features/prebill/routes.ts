const offer = () => import('./PrebillContainer');

/** Renewing the plan for another year. Cards and links use several names for this page. */
export const routes = {
  prebill: offer,
  RenewMyPlan: offer,
  RenewedMyPlan: offer,
  prebillThankyou: () => import('./PrebillThankyou'),
  prebillComparision: () => import('./PrebillComparision'),
};
