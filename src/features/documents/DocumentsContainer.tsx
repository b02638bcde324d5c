import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { DocumentTab } from './list/DocumentsAndForms';
import { layouts } from './screens';

interface DocumentsParams extends LinkedLayout {
  /** The tab that is selected at first. */
  tab?: DocumentTab;
  /** The name of a document to search for. */
  searchText?: string;
  /** A text to search for exactly as it is. */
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
