import { useAccountRules } from '@/member/account/useAccountRules';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

export default function CaregiverContainer({ layout, screen }: LinkedLayout) {
  useAccountRules();
  return (
    <FeatureHost name="CareTeam" layouts={layouts} link={{ layout, screen }} layoutOf={() => 'digital'} />
  );
}
