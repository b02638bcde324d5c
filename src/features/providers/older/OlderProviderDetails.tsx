import { ProviderPage } from '../details/ProviderPage';
import type { ProviderDetailsProps } from '../details/useProviderDetails';
import { InformationSections } from './InformationSections';

/** The provider's page in the older generations, with everything in collapsible sections on one page. */
export default function OlderProviderDetails(props: ProviderDetailsProps) {
  return <ProviderPage {...props} renderMore={known => <InformationSections {...known} />} />;
}
