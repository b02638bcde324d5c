import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { useBenefits } from '../useBenefits';
import { BenefitSearch } from './coverage/BenefitSearch';
import { CategoryPage } from './coverage/CategoryPage';
import { usePlanCosts } from './coverage/PlanCosts';

interface CoverageProps {
  /** The category that is selected at first, such as "dental". */
  category?: string;
}

export default function Coverage({ category: first = '' }: CoverageProps) {
  const texts = useTexts('benefits');
  const { state, retry } = useBenefits();
  const costs = usePlanCosts();
  const [category, choose] = useKeptState('category', first);
  return (
    <>
      <AppHeader title="benefits" hideMenu />
      <Screen scrolls={state !== 'shown'}>
        <PageState
          state={state}
          onRetry={retry}
          title={texts.nothingListed}
          message={texts.nothingListedMessage}
        >
          <BenefitSearch person={costs.chosen} onCategory={choose}>
            <CategoryPage chosen={category} onChoose={choose} costs={costs} />
          </BenefitSearch>
        </PageState>
      </Screen>
    </>
  );
}
