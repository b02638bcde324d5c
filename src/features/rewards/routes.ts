import { withScreen } from '@/module/withScreen';

const rewards = withScreen(
  () => import('./RewardsContainer'),
  () => import('./center/RewardsCenter'),
);

/** Links and other features use both spellings. */
export const routes = { rewardsCenter: rewards, RewardsCenter: rewards };
