import { FeatureModule } from '@/framework/module/FeatureModule';
import { layouts } from './layouts';

export default function BenefitsVideoContainer() {
  return <FeatureModule name="Benefits" layouts={layouts} layout="frognew" screen="benefitsVideo" />;
}
