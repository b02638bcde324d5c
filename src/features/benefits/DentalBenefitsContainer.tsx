import { FeatureModule } from '@/module/FeatureModule';
import { layouts } from './screens';

/** Dental benefits have screens of one generation only. */
export default function DentalBenefitsContainer() {
  return <FeatureModule name="Benefits" layouts={layouts} layout="frog" screen="dentalBenefits" />;
}
