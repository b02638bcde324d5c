import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

/** The page is the same for all plans. */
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
