const offer = () => import('./PrebillContainer');

/** Keeping the plan for another year. Cards and links know the offer by several names. */
export const routes = {
  prebill: offer,
  RenewMyPlan: offer,
  RenewedMyPlan: offer,
  prebillThankyou: () => import('./PrebillThankyou'),
  prebillComparision: () => import('./PrebillComparision'),
};
