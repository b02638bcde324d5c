import { StyleSheet, View } from 'react-native';
import { useSorting } from '@/care/search/filters/useSorting';
import { Chip } from '@/components/lists/filter/Chip';
import { AppText } from '@/components/text/AppText';
import { useRoomFor } from '@/components/text/useRoomFor';
import { formatCount } from '@/format/formatCount';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { GoodToKnow } from './GoodToKnow';
import type { Results } from './useResults';

/** The number of results, their order and, if prices differ, the range of prices. */
export function ListHead({ results }: { results: Results }) {
  const texts = useTexts('providerSearch');
  const sorting = useSorting();
  const room = useRoomFor(140);
  const { providers, total, isProcedure, pageCount, setPage, isPricing } = results;
  const prices = providers.flatMap(({ estimatedCostShare }) => estimatedCostShare ?? []);
  const [low, high] = [Math.min(...prices), Math.max(...prices)].map(price =>
    formatMoney(price, { cents: 'never' }),
  );
  // While prices are still loading, the highest may be missing, so no range is shown.
  const differ = isProcedure && !isPricing && low !== high && prices.length > 1;
  const range = fill(pageCount > 1 ? texts.pricesHere : texts.prices, { low: low ?? '', high: high ?? '' });
  const count = fill(texts.found, { count: formatCount(total), order: texts[sorting.sort] });
  return (
    <>
      <View style={styles.line}>
        <AppText variant="note" role="status" style={[room, styles.count]}>
          {differ ? `${count} · ${range}` : count}
        </AppText>
        <GoodToKnow results={results} />
      </View>
      {differ && sorting.sort !== 'byPrice' && !sorting.isFixed ? (
        <View style={styles.chip}>
          <Chip
            title={texts.byPrice}
            onPress={() => {
              sorting.choose('byPrice');
              setPage(1);
            }}
          />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  /** The touch areas are higher than the text. */
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    marginVertical: -10,
  },
  count: { paddingVertical: 10 },
  chip: { alignItems: 'flex-start' },
});
