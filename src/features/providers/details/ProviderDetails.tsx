import { DetailTabs } from './DetailTabs';
import { ProviderPage } from './ProviderPage';
import type { ProviderDetailsProps } from './useProviderDetails';

/** One provider, with tabs for cost, places, reviews and plans. */
export default function ProviderDetails(props: ProviderDetailsProps) {
  return (
    <ProviderPage
      {...props}
      renderMore={known => <DetailTabs {...known} costTriageValue={props.costTriageValue} />}
    />
  );
}
