import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

/** The papers that say who may act for the member. Every plan has the same page. */
export default function LegalSettingsContainer() {
  return <FeatureHost name="LegalSettings" layouts={layouts} link={{}} layoutOf={() => 'papers'} />;
}
