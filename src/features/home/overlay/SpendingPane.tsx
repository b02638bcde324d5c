/*
 * Shows the plan's limits as pages to swipe through, each with a bar and the amount spent so far.
 * The stored accumulators are turned into rows and filtered by a selector, and each remaining row
 * becomes one card. Without rows, nothing is shown.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { createSelector } from 'reselect';
import { Card } from '@/components/cards/Card';
import { HorizontalPager } from '@/components/cards/HorizontalPager';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { AppText } from '@/components/text/AppText';
import { type AccumulatorRow, accumulatorRows } from '@/features/spending/selectors';
import { accumulators } from '@/features/spending/state';
import { formatPrice } from '@/format/money';
import { useOverlayWords } from './useOverlayWords';

/**
 * Leaves out coinsurance and rows whose limit is missing or zero. The selector returns the same
 * array until the accumulators change; filtering in the component's own selector would give a new
 * one each time and cause needless renders.
 */
const getLimits = createSelector([(root: object) => accumulators.read(root).accumulators], answer =>
  accumulatorRows(answer).filter(({ kind, limit }) => kind !== 'coinsurance' && limit),
);

/** The plan's limits, as far as they are known. */
export function SpendingPane() {
  const limits = useSelector(getLimits);
  return limits.length ? (
    <HorizontalPager
      items={limits}
      keyOf={({ key }) => key}
      renderPage={({ key, ...limit }) => <LimitCard {...limit} />}
    />
  ) : null;
}

function LimitCard({ kind, isFamily, network, spent = 0, limit = 0 }: Omit<AccumulatorRow, 'key'>) {
  const words = useOverlayWords();
  // Every kind other than 'deductible' is labelled as out-of-pocket.
  const own = kind === 'deductible' ? words.deductible : words.outOfPocket;
  const family = kind === 'deductible' ? words.familyDeductible : words.familyOutOfPocket;
  return (
    <Card style={styles.card}>
      <AppText variant="bodyBold">{isFamily ? family : own}</AppText>
      {network === 'outNetwork' ? <AppText variant="note">{words.outOfNetwork}</AppText> : null}
      <SegmentBar values={[spent]} limit={limit} />
      <AppText variant="note">{words.spentOf(formatPrice(spent), formatPrice(limit))}</AppText>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
