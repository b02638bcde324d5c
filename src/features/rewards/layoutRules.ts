import { getCurrentSelectedContract, getOrvStatus } from '@/member/contracts';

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

/** Links name screens by path or by key. */
export const rewardsScreenOf = (screen = '') => SCREENS[screen] ?? screen;
