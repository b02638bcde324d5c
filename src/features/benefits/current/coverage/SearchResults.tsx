import SearchX from 'lucide-react-native/icons/search-x';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { benefitCalls } from '../../calls';
import { getBenefitSuggestions } from '../../selectors';
import { benefits } from '../../state';
import { BenefitRow } from './BenefitRow';

/** What the plan finds under these words. The last results stay until the next ones are there. */
export function SearchResults({ wanted }: { wanted: string }) {
  const { noResults, noResultsMessage } = useTexts('benefits');
  const suggestions = useSelector(getBenefitSuggestions);
  const { state, retry } = useAnswer(benefits, benefitCalls.benefitKeywordSearch, wanted);
  const isFilled = suggestions.length > 0 && (state === 'loading' || state === 'shown');
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <PageState
        state={isFilled ? 'shown' : state === 'shown' ? 'empty' : state}
        onRetry={retry}
        picture={SearchX}
        title={noResults}
        message={noResultsMessage}
      >
        <RowCard>
          {suggestions.map(({ category, found }) => (
            <BenefitRow key={found.key} benefit={found} category={category.label} />
          ))}
        </RowCard>
      </PageState>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 20 } });
