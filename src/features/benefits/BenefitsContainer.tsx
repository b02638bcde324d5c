/*
 * Hosts the benefits screens for a link, which may name a layout and a screen. The screen goes on
 * twice: as the link wrote it, and as the name that SCREENS gives for it, which is undefined if it
 * isn't listed.
 */
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { getBenefitsLayout } from './layoutRules';
import { layouts } from './screens';

/** The other screens of this route. Links have several names for one of them. */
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
