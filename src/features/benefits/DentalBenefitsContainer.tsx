import { FeatureModule } from '@/module/FeatureModule';
import { layouts } from './screens';

/** The dental benefits only have screens in one generation. */
export default function DentalBenefitsContainer() {
  return <FeatureModule name="Benefits" layouts={layouts} layout="frog" screen="dentalBenefits" />;
}
