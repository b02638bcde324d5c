import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { DocumentTab } from './list/DocumentsAndForms';
import { layouts } from './screens';

interface DocumentsParams extends LinkedLayout {
  /** Where the member begins. */
  tab?: DocumentTab;
  /** The name of the document that they are looking for. */
  searchText?: string;
  /** Words to look for as they are. */
  data?: string;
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
