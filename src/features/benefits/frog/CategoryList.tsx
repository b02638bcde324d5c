import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/AppHeader';
import { RowCard } from '@/components/Card';
import { LinkRow } from '@/components/LinkRow';
import { PageState } from '@/components/PageState';
import { Screen } from '@/components/Screen';
import { useAnswer } from '@/framework/module/useAnswer';
import { useModule } from '@/framework/module/useModule';
import { sendEvent } from '@/services/analytics';
import { useTexts } from '@/session/texts';
import { useLanguage } from '@/session/useLanguage';
import { benefitCalls } from '../calls';
import type { Benefit } from '../records';
import { getBenefits } from '../selectors';
import { benefits } from '../state';
import { useTellCategory } from '../useTellCategory';
import { iconOf } from './categoryIcons';

const count = (label: string) => sendEvent('Benefits scenario', 'coverage', label);

/** The categories of members whose benefits have a page for each. */
export function CategoryList({ contractId }: { contractId?: string }) {
  const texts = useTexts('benefits');
  const language = useLanguage();
  const { navigate } = useModule();
  const question = { language, contractId };
  const { state, retry } = useAnswer(benefits, benefitCalls.benefitsRequest, question, { takesHeld: true });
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
          state={state === 'shown' && !categories.length ? 'empty' : state}
          onRetry={retry}
          title={texts.nothingListed}
          message={texts.nothingListedMessage}
        >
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
        </PageState>
      </Screen>
    </>
  );
}
