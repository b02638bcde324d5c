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
  /** Shows one of the categories that were found, by its key. */
  onCategory: (key: string) => void;
}

/** Finds a benefit by its name. What is typed stays here: the page below is covered, not drawn anew. */
export function BenefitSearch({ children, person, onCategory }: BenefitSearchProps) {
  const { searchPlaceholder } = useTexts('benefits');
  const [typed, setTyped] = useKeptState('typed', '');
  const dispatch = useDispatch();
  const list = useId();
  const type = (text: string) => {
    // The next search doesn't begin with what this one has found.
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
  /** Its lines would show at the edge of what stands over it. */
  covered: { opacity: 0 },
  results: StyleSheet.absoluteFill,
});
