import { FeatureModule } from '@/module/FeatureModule';
import { layouts } from './screens';

interface AgeInLink {
  screen?: string;
  /** The section that "medicareEducationPage" opens. */
  routeParams?: { value?: string; label?: string; eventName?: string };
  /** What led here: the prompt for new members, or nothing. */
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
