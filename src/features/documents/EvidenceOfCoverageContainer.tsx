import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

/** One page for every plan. */
export default function EvidenceOfCoverageContainer() {
  return (
    <FeatureHost
      name="Documents"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'frog'}
      screen="evidenceOfCoverage"
    />
  );
}
