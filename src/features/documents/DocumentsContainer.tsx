import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { DocumentTab } from './list/DocumentsAndForms';
import { layouts } from './screens';

interface DocumentsParams extends LinkedLayout {
  /** Where the member begins. */
  tab?: DocumentTab;
}

export default function DocumentsContainer({ layout, screen, tab }: DocumentsParams) {
  return (
    <FeatureHost
      name="Documents"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={() => 'digital'}
      params={{ tab }}
    />
  );
}
