import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';
import { useAccountRules } from './useAccountRules';

export default function CaregiverContainer({ layout, screen }: LinkedLayout) {
  useAccountRules();
  return (
    <FeatureHost name="CareTeam" layouts={layouts} link={{ layout, screen }} layoutOf={() => 'digital'} />
  );
}
