import SearchX from 'lucide-react-native/icons/search-x';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { Suggestions } from '@/components/lists/filter/Suggestions';
import { PageState } from '@/components/page/PageState';
import type { CoveredPerson } from '@/features/spending/selectors';
import { getCover } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { benefitCalls } from '../../calls';
import { isNamed, planWords } from '../../planWords';
import type { layouts } from '../../screens';
import { findSuggested, getBenefitList, getBenefitSuggestions } from '../../selectors';
import { benefits } from '../../state';
import { BenefitRow } from './BenefitRow';

interface SearchResultsProps {
  /** Connects the results to the search field, whose `list` this is. */
  id: string;
  wanted: string;
  person: CoveredPerson | undefined;
  onCategory: (key: string) => void;
}

/** The benefits found for these words. The previous results stay visible while the new ones load. */
export function SearchResults({ id, wanted, person, onCategory }: SearchResultsProps) {
  const { noResults, noResultsMessage, everydayWords, wholeCategory, coveredMedicines } =
    useTexts('benefits');
  const { navigate } = useModule<typeof layouts.frognew>();
  const paysForMedicines = useSelector((root: object) => getCover(root, 'Pharmacy') === 'running');
  const list = useSelector(getBenefitList);
  const words = planWords(wanted, everydayWords, list);
  const categories = list.filter(({ label }) => isNamed(label, words));
  const last = useSelector(getBenefitSuggestions);
  const { state, answer, retry } = useAnswer(benefits, benefitCalls.benefitKeywordSearch, words);
  const found = state === 'loading' ? last : findSuggested(answer?.suggestions, list);
  const isFilled = found.length > 0 || categories.length > 0;
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <PageState
        state={isFilled ? 'shown' : listState(state, answer?.suggestions && found)}
        onRetry={retry}
        picture={SearchX}
        title={noResults}
        message={noResultsMessage}
        action={
          paysForMedicines
            ? { title: coveredMedicines, onPress: () => navigate('pharmacyResources') }
            : undefined
        }
      >
        <Suggestions id={id} count={categories.length + found.length}>
          <RowCard>
            {categories.map(({ key, label }) => (
              <LinkRow key={key} title={label} note={wholeCategory} onPress={() => onCategory(key)} />
            ))}
            {found.map(({ category, found: benefit }) => (
              <BenefitRow
                key={`${category.key} ${benefit.key}`}
                benefit={benefit}
                person={person}
                category={category.label}
              />
            ))}
          </RowCard>
        </Suggestions>
      </PageState>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 20 } });
