import { FeatureHost } from '@/module/FeatureHost';
import type { LegalDocument } from '@/services/member/aboutMember';
import { layouts } from './screens';

/** A browser's address names no document, so it opens the list. */
export default function LegalSettingsDetailContainer({ data }: { data?: LegalDocument }) {
  return (
    <FeatureHost
      name="LegalSettings"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'papers'}
      screen={data ? 'paper' : 'list'}
      params={{ data }}
    />
  );
}
