import { StyleSheet, View } from 'react-native';
import { firstBar, withinLimit } from '@/components/charts/chart';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { Stripes } from '@/components/charts/Stripes';
import { AppText } from '@/components/text/AppText';
import { formatMoney, formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { LimitBar } from '@/services/member/costs';
import { fill } from '@/texts/fill';
import { numberOf } from '../selectors';

/** What had already counted and what the cost adds, capped at the limit if there is one. */
export function countedOf({ max, firstBar: before, secondBar: adds }: LimitBar): [number, number] {
  const amounts = [numberOf(before) ?? 0, numberOf(adds) ?? 0] as const;
  const limit = numberOf(max);
  const [counted = 0, more = 0] = limit === null ? amounts : withinLimit(amounts, limit);
  return [counted, more];
}

/** How much of the care has no price: part of it, or all. */
export type PriceGap = 'part' | 'all';

interface AccumulatorChartProps {
  bar: LimitBar;
  gap?: PriceGap;
}

/** How much of a yearly limit is used, and how much a cost adds. Stripes distinguish the two. */
export function AccumulatorChart({ bar, gap }: AccumulatorChartProps) {
  const texts = useTexts('providerSearch');
  const [counted, adds] = countedOf(bar);
  const limit = numberOf(bar.max);
  const isFull = limit !== null && counted + adds >= limit;
  const more = gap === 'part' && !isFull ? texts.orMore : '[amount]';
  const paidText = numberOf(bar.firstBar) === null ? texts.notKnown : formatPrice(counted);
  const isUnknown = gap === 'all' || numberOf(bar.secondBar) === null;
  const addsText = isUnknown ? texts.notKnown : fill(more, { amount: formatPrice(adds) });
  const label = fill(texts.barLabel, { paid: paidText, adds: addsText, limit: formatPrice(limit ?? 0) });
  const rows = [
    { title: texts.paidSoFar, amount: paidText, isStriped: false },
    { title: texts.thisAdds, amount: addsText, isStriped: true },
  ];
  return (
    <View style={styles.chart}>
      {limit === null ? null : (
        <View accessible role="img" aria-label={label}>
          <SegmentBar
            values={[counted, adds]}
            limit={limit}
            barColors={[firstBar, firstBar]}
            striped
            thickness={14}
          />
          <View style={styles.marks}>
            {[0, limit / 2, limit].map((amount, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a mark is identified by its position
              <AppText key={place} variant="note">
                {formatMoney(amount, { cents: 'never' })}
              </AppText>
            ))}
          </View>
        </View>
      )}
      {rows.map(({ title, amount, isStriped }) => (
        <View key={title} accessible style={styles.row}>
          <View style={[styles.marker, !isStriped && { backgroundColor: firstBar }]}>
            {isStriped ? <Stripes color={firstBar} /> : null}
          </View>
          <AppText style={styles.title}>{title}</AppText>
          <AppText variant="bodyBold">{amount}</AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: 6 },
  marks: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  marker: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 1,
    borderColor: firstBar,
    overflow: 'hidden',
  },
  title: { flex: 1 },
});
