import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

/** The documents that say who may act for the member. The page is the same for all plans. */
export default function LegalSettingsContainer() {
  return <FeatureHost name="LegalSettings" layouts={layouts} link={{}} layoutOf={() => 'papers'} />;
}
