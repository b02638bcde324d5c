import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { sendOlderEvent } from '@/services/analytics';
import { benefitCalls } from '../calls';
import type { Benefit } from '../records';
import type { layouts } from '../screens';
import { getBenefits } from '../selectors';
import { benefits } from '../state';
import { useTellCategory } from '../useTellCategory';
import { BenefitFinder } from './BenefitFinder';
import { iconOf } from './categoryIcons';

const count = (label: string) => sendOlderEvent('Benefits scenario', 'coverage', label);

/** The categories, for members whose benefits have one page per category. */
export function CategoryList({ contractId }: { contractId?: string }) {
  const texts = useTexts('benefits');
  const language = useLanguage();
  const { navigate } = useModule<typeof layouts.frog>();
  const question = { language, contractId };
  const { state, answer, retry } = useAnswer(benefits, benefitCalls.benefitsRequest, question, {
    takesHeld: true,
  });
  const categories = useSelector(getBenefits);
  const tellCategory = useTellCategory();
  useEffect(() => count('benefit list'), []);

  const open = (category: Benefit) => {
    count('clicked benefit list value and navigated to benefit details page');
    tellCategory(category.key);
    navigate('benefitsDetail', { category });
  };
  return (
    <>
      <AppHeader title="benefits" />
      <Screen>
        <PageState
          state={listState(state, answer?.memberBenefit, categories)}
          onRetry={retry}
          title={texts.nothingListed}
          message={texts.nothingListedMessage}
        >
          <BenefitFinder categories={categories} onOpen={open}>
            <RowCard>
              {categories.map(category => (
                <LinkRow
                  key={category.key}
                  icon={iconOf(category.key)}
                  title={category.label}
                  onPress={() => open(category)}
                />
              ))}
            </RowCard>
          </BenefitFinder>
        </PageState>
      </Screen>
    </>
  );
}
