import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useKeptState } from '@/navigation/useModule';
import { useBenefits } from '../useBenefits';
import { BenefitSearch } from './coverage/BenefitSearch';
import { CategoryPage } from './coverage/CategoryPage';

export default function Coverage() {
  const { state, retry } = useBenefits();
  const [category, choose] = useKeptState('category', '');
  return (
    <>
      <AppHeader title="benefits" hideMenu />
      <Screen scrolls={state !== 'shown'}>
        <PageState state={state} onRetry={retry}>
          <BenefitSearch onCategory={choose}>
            <CategoryPage chosen={category} onChoose={choose} />
          </BenefitSearch>
        </PageState>
      </Screen>
    </>
  );
}
