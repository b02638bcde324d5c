import { getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';

/** Medicare members have their own rewards pages, whatever platform their plan is on. */
export function getRewardsLayout(root: object) {
  if (getOrvStatus(root)) return 'digital';
  return getCurrentSelectedContract(root)?.isDigitalPlatform ? 'redesign' : 'newrewards';
}

const SCREENS = {
  '/rewardsHistory': 'rewardsHistory',
  '/myHealthyActivities': 'rewardsActivities',
  '/rewardsRedemption': 'rewardsRedemption',
} as const;

/** The rewards page to which this path leads, if it does. */
export const ownScreen = (path: string) =>
  Object.hasOwn(SCREENS, path) ? SCREENS[path as keyof typeof SCREENS] : undefined;

/** The screens with past rewards. */
const PAST = { digital: 'rewardsList', redesign: 'rewardsHistory', newrewards: 'rewardsHistory' };

/**
 * The screen for a link, which may contain a path or a key. For a plan that has ended, only past rewards are available.
 */
export const rewardsScreenOf = (root: object, screen = '') =>
  hasPlanEnded(root) ? PAST[getRewardsLayout(root)] : (ownScreen(screen) ?? screen);
