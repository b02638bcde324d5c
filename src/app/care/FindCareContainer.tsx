import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

interface FindCareParams extends LinkedLayout {
  /** The provider that "providerDetails" shows, and which of their offices. */
  providerKey?: string;
  addressKey?: string | number;
  name?: string;
}

export default function FindCareContainer({ layout, screen = 'findCare', ...params }: FindCareParams) {
  return (
    <FeatureHost
      name="CareTeam"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={() => 'redesign'}
      screen={screen}
      params={params}
    />
  );
}
