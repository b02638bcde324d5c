import { type PropsWithChildren, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { Inert } from '@/components/page/Inert';
import type { CoveredPerson } from '@/features/spending/selectors';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { benefits } from '../../state';
import { SearchResults } from './SearchResults';

const SHORTEST = 3;

interface BenefitSearchProps extends PropsWithChildren {
  person: CoveredPerson | undefined;
  /** Shows a category from the results, by its key. */
  onCategory: (key: string) => void;
}

/**
 * Searches benefits by name. The typed text is stored here, so that the page below is only covered and doesn't render
 * again.
 */
export function BenefitSearch({ children, person, onCategory }: BenefitSearchProps) {
  const { searchPlaceholder } = useTexts('benefits');
  const [typed, setTyped] = useKeptState('typed', '');
  const dispatch = useDispatch();
  const list = useId();
  const type = (text: string) => {
    // Clears the results, so that the next search doesn't start with them.
    if (text.length < SHORTEST) dispatch(benefits.actions.benefitKeywordClear());
    setTyped(text);
  };
  const openCategory = (key: string) => {
    onCategory(key);
    type('');
  };
  const wanted = typed.length >= SHORTEST ? typed.trim() : '';
  return (
    <>
      <View style={styles.field}>
        <SearchBarComponent
          placeholder={searchPlaceholder}
          value={typed}
          onChangeText={type}
          onSearch={type}
          list={list}
        />
      </View>
      <View style={styles.page}>
        <Inert isInert={wanted !== ''} style={[styles.page, wanted !== '' && styles.covered]}>
          {children}
        </Inert>
        {wanted ? (
          <View style={styles.results}>
            <SearchResults id={list} person={person} wanted={wanted} onCategory={openCategory} />
          </View>
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  field: { paddingVertical: 15 },
  page: { flex: 1 },
  /** Hidden, because the page's lines would otherwise show at the edges of the results. */
  covered: { opacity: 0 },
  results: StyleSheet.absoluteFill,
});
