/*
 * Connects the rewards screens to `FeatureHost`. The screen that the link asks for is only a
 * request: `rewardsScreenOf` weighs it against the state, and its result is what the host receives
 * as `screen`.
 */
import { useSelector } from 'react-redux';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { getRewardsLayout, rewardsScreenOf } from './layoutRules';
import { layouts } from './screens';

interface RewardsParams extends LinkedLayout {
  /** The destination of "thirdPartyDisclaimer", in any of the formats that `linkTarget` reads. */
  data?: object;
  comingFromDashboard?: boolean;
}

/**
 * `data` is taken out and passed in `params`; the other parameters stay together in `link`.
 */
export default function RewardsContainer({ data, ...link }: RewardsParams) {
  const screen = useSelector((root: object) => rewardsScreenOf(root, link.screen));
  return (
    <FeatureHost
      name="Rewards"
      layouts={layouts}
      link={link}
      layoutOf={getRewardsLayout}
      screen={screen}
      params={{ data }}
    />
  );
}
