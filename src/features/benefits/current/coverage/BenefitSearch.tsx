import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { Inert } from '@/components/page/Inert';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { colors } from '@/themes/colors';
import { SearchResults } from './SearchResults';

const SHORTEST = 3;

/** Finds a benefit by its name. What is typed stays here: the page below is covered, not drawn anew. */
export function BenefitSearch({ children }: PropsWithChildren) {
  const { searchPlaceholder } = useTexts('benefits');
  const [typed, setTyped] = useKeptState('typed', '');
  const wanted = typed.length >= SHORTEST ? typed.trim() : '';
  return (
    <>
      <View style={styles.field}>
        <SearchBarComponent
          placeholder={searchPlaceholder}
          value={typed}
          onChangeText={setTyped}
          onSearch={setTyped}
        />
      </View>
      <View style={styles.page}>
        <Inert isInert={wanted !== ''} style={styles.page}>
          {children}
        </Inert>
        {wanted ? (
          <View style={styles.results}>
            <SearchResults wanted={wanted} />
          </View>
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  field: { paddingVertical: 15 },
  page: { flex: 1 },
  results: { ...StyleSheet.absoluteFill, backgroundColor: colors.backgroundPrimary },
});
