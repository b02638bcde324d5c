import { getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';

/** Medicare members have their own rewards pages, whatever platform their plan is on. */
export function getRewardsLayout(root: object) {
  if (getOrvStatus(root)) return 'digital';
  return getCurrentSelectedContract(root)?.isDigitalPlatform ? 'redesign' : 'newrewards';
}

const SCREENS: Readonly<Record<string, string>> = {
  '/rewardsHistory': 'rewardsHistory',
  '/myHealthyActivities': 'rewardsActivities',
  '/rewardsRedemption': 'rewardsRedemption',
};

/** The screens with past rewards. */
const PAST = { digital: 'rewardsList', redesign: 'rewardsHistory', newrewards: 'rewardsHistory' };

/**
 * The screen for a link, which may contain a path or a key. For a plan that has ended, only past rewards are available.
 */
export const rewardsScreenOf = (root: object, screen = '') =>
  hasPlanEnded(root) ? PAST[getRewardsLayout(root)] : (SCREENS[screen] ?? screen);
