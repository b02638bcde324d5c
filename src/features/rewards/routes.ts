const rewards = () => import('./RewardsContainer');

/** Links and other features spell it in two ways. */
export const routes = { rewardsCenter: rewards, RewardsCenter: rewards };
