/*
 * Hands the link's parameters on to the shared module component, together with this feature's
 * layouts and the name of the one to use.
 */
import { FeatureModule } from '@/module/FeatureModule';
import type { FilmLink } from './films';
import { layouts } from './screens';

export default function DedicatedVideoContainer({ screen, cta_location, showWebView }: FilmLink) {
  return (
    <FeatureModule
      name="Videos"
      layouts={layouts}
      layout="digital"
      params={{ screen, cta_location, showWebView }}
    />
  );
}
