import { FeatureModule } from '@/module/FeatureModule';
import { layouts } from './layouts';

export default function BenefitsVideoContainer() {
  return <FeatureModule name="Benefits" layouts={layouts} layout="frognew" screen="benefitsVideo" />;
}
