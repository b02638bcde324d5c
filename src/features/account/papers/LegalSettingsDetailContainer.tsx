import { FeatureHost } from '@/module/FeatureHost';
import type { LegalDocument } from '@/services/member/aboutMember';
import { layouts } from './screens';

export default function LegalSettingsDetailContainer({ data }: { data: LegalDocument }) {
  return (
    <FeatureHost
      name="LegalSettings"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'papers'}
      screen="paper"
      params={{ data }}
    />
  );
}
