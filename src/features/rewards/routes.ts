import { coming } from '@/module/coming';
import type { LinkedLayout } from '@/module/FeatureHost';

interface RewardsParams extends LinkedLayout {
  /** The notice that "thirdPartyDisclaimer" shows. */
  data?: object;
  comingFromDashboard?: boolean;
}

const rewards = coming<RewardsParams>();

/** Links and other features spell it in two ways. */
export const routes = { rewardsCenter: rewards, RewardsCenter: rewards };
