import { withScreen } from '@/module/withScreen';

const rewards = withScreen(
  () => import('./RewardsContainer'),
  () => import('./center/RewardsCenter'),
);

/** Links and other features spell it in two ways. */
export const routes = { rewardsCenter: rewards, RewardsCenter: rewards };
