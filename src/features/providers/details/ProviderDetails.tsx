import { DetailTabs } from './DetailTabs';
import { ProviderPage } from './ProviderPage';
import type { ProviderDetailsProps } from './useProviderDetails';

/** The page of a provider, with tabs for cost, locations, reviews and plans. */
export default function ProviderDetails(props: ProviderDetailsProps) {
  return (
    <ProviderPage
      {...props}
      renderMore={known => <DetailTabs {...known} costTriageValue={props.costTriageValue} />}
    />
  );
}
