import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { getBenefitsLayout } from './layoutRules';
import { layouts } from './screens';

/** What else than the benefits the route can open. Links write one of them in several ways. */
const SCREENS: Readonly<Record<string, string>> = {
  dentalEducation: 'dentalEducation',
  pharmacyresources: 'pharmacyResources',
  pharmacyResources: 'pharmacyResources',
  '/pharmacyresources': 'pharmacyResources',
  '/pharmacyResources': 'pharmacyResources',
};

export default function BenefitsContainer({ layout, screen = '' }: LinkedLayout) {
  return (
    <FeatureHost
      name="Benefits"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={getBenefitsLayout}
      screen={SCREENS[screen]}
    />
  );
}
