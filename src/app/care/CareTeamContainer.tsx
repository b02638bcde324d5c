import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

export default function CareTeamContainer({ layout, screen }: LinkedLayout) {
  return (
    <FeatureHost
      name="CareTeam"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={() => 'redesign'}
      screen={screen}
    />
  );
}
