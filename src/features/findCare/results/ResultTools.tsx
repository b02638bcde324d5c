import MapIcon from 'lucide-react-native/icons/map';
import { StyleSheet, View } from 'react-native';
import { useFilterChips } from '@/care/search/filters/useFilterChips';
import { Chip } from '@/components/lists/filter/Chip';
import { Chips } from '@/components/lists/filter/Chips';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { Results } from './useResults';

interface ResultToolsProps {
  results: Results;
  onFilter: () => void;
  /** The map is already next to the list. */
  hasMap?: boolean;
}

/** The tools above a list of providers: filters and sorting, the active filters, and a link to the map. */
export function ResultTools({ results, onFilter, hasMap = false }: ResultToolsProps) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const chips = useFilterChips();
  return (
    <>
      <View style={styles.tools}>
        <FilterButton title={texts.filterSort} onPress={onFilter} />
        {hasMap ? null : <Chip icon={MapIcon} title={texts.map} onPress={() => navigate('providerMap')} />}
      </View>
      {chips.length ? (
        <Chips
          items={chips}
          onClose={({ takeOff }) => {
            takeOff();
            results.setPage(1);
          }}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10 },
});
