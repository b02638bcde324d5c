import { withScreen } from '@/module/withScreen';

const firstSteps = withScreen(
  () => import('./UnboxYourPlanContainer'),
  () => import('./landing/UnBoxYourPlan'),
);

export const routes = {
  unboxYourPlan: firstSteps,
  /** The page where new Medicare members start. */
  onBoarding: firstSteps,
};
