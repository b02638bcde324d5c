import { getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';

/** Members on Medicare have rewards of their own, whatever platform serves their plan. */
export function getRewardsLayout(root: object) {
  if (getOrvStatus(root)) return 'digital';
  return getCurrentSelectedContract(root)?.isDigitalPlatform ? 'redesign' : 'newrewards';
}

const SCREENS: Readonly<Record<string, string>> = {
  '/rewardsHistory': 'rewardsHistory',
  '/myHealthyActivities': 'rewardsActivities',
  '/rewardsRedemption': 'rewardsRedemption',
};

/** What members earned while their plan ran. */
const PAST = { digital: 'rewardsList', redesign: 'rewardsHistory', newrewards: 'rewardsHistory' };

/** Links name screens by path or by key. Of a plan that has ended only the past is left. */
export const rewardsScreenOf = (root: object, screen = '') =>
  hasPlanEnded(root) ? PAST[getRewardsLayout(root)] : (SCREENS[screen] ?? screen);
