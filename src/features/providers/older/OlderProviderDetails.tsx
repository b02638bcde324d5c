import { ProviderPage } from '../details/ProviderPage';
import type { ProviderDetailsProps } from '../details/useProviderDetails';
import { InformationSections } from './InformationSections';

/** One provider as the older generations show them: everything on one page, to fold. */
export default function OlderProviderDetails(props: ProviderDetailsProps) {
  return <ProviderPage {...props} renderMore={known => <InformationSections {...known} />} />;
}
