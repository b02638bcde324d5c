import { getCurrentSelectedContract } from '@/member/contracts';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { DocumentTab } from './list/DocumentsAndForms';
import { layouts } from './screens';

interface DocumentsParams extends LinkedLayout {
  /** Where the member begins. */
  tab?: DocumentTab;
  /** What they are looking for. */
  searchText?: string;
}

const layoutOf = (root: object) => (getCurrentSelectedContract(root)?.isDigitalPlatform ? 'digital' : 'frog');

export default function DocumentsContainer({ layout, screen, ...params }: DocumentsParams) {
  return (
    <FeatureHost
      name="Documents"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={layoutOf}
      params={params}
    />
  );
}
