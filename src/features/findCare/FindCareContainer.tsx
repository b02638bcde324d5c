/*
 * Hosts the care team's layouts and picks 'redesign' whatever the link contains.
 */
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

export default function FindCareContainer({ screen, ...link }: LinkedLayout) {
  return (
    <FeatureHost name="CareTeam" layouts={layouts} link={link} layoutOf={() => 'redesign'} screen={screen} />
  );
}
