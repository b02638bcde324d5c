const firstSteps = () => import('./UnboxYourPlanContainer');

export const routes = {
  unboxYourPlan: firstSteps,
  /** Where new Medicare members start. */
  onBoarding: firstSteps,
};
