import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

export default function HealthStatementsContainer(link: LinkedLayout) {
  return <FeatureHost name="HealthStatements" layouts={layouts} link={link} layoutOf={() => 'frognew'} />;
}
