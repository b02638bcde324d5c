import { useSelector } from 'react-redux';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { getRewardsLayout, rewardsScreenOf } from './layoutRules';
import { layouts } from './screens';

interface RewardsParams extends LinkedLayout {
  /** What "thirdPartyDisclaimer" leads to, in one of the shapes that `linkTarget` reads. */
  data?: object;
  comingFromDashboard?: boolean;
}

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
