/*
 * Opens the benefits video on its own, with layout and screen fixed.
 */
import { FeatureModule } from '@/module/FeatureModule';
import { layouts } from './screens';

export default function BenefitsVideoContainer() {
  return <FeatureModule name="Benefits" layouts={layouts} layout="frognew" screen="benefitsVideo" />;
}
