import { FeatureModule } from '@/module/FeatureModule';
import { layouts } from './screens';

interface AgeInLink {
  screen?: string;
  /** The section to open on "medicareEducationPage". */
  routeParams?: { value?: string; label?: string; eventName?: string };
  /** Where the link comes from: the prompt for new members, or undefined. */
  type?: string;
}

export default function MedicareAgeInContainer({ screen, routeParams }: AgeInLink) {
  return (
    <FeatureModule
      name="AgeIn"
      layouts={layouts}
      layout="digital"
      screen={screen}
      params={{ section: routeParams?.value }}
    />
  );
}
