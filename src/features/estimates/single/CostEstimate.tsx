import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { WhoAndWhere } from '../steps/WhoAndWhere';
import CostEstimateCategory from './CostEstimateCategory';

interface CostEstimateProps {
  /** The member has already searched for a group of services, so only the service itself is asked for. */
  fromSearch?: boolean;
  value?: { term: string };
}

/** The older pages for the price of a single service. They don't support whole treatments. */
export default function CostEstimate({ fromSearch, value }: CostEstimateProps) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  if (fromSearch && value)
    return <CostEstimateCategory category={value.term} title={texts.costEstimateSearchTitle} />;
  return (
    <WhoAndWhere
      title={texts.costEstimateTriageHeader}
      subtitle={texts.costEstimateTriageSubtitle}
      note={texts.costEstimateTriageBurlb}
      onChange={() => navigate('CustomLocationPage')}
      onContinue={() => navigate('costEstimateCategory')}
    />
  );
}
