/*
 * Draws the card for a single limit. `usageOf` turns the row into either figures or a word:
 * figures go to `Spent` and are followed by `LimitSentence`, while a word is replaced by a text
 * that says why there are no figures. The chart changes only how `Spent` arranges the same two
 * amounts.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { Donut } from '@/components/charts/Donut';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { formatPrice } from '@/format/money';
import { getOrvStatus } from '@/member/plan/contracts';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { type AccumulatorRow, usageOf } from '../selectors';
import { LimitSentence } from './LimitSentence';

export interface LimitCardProps {
  /**
   * Also the key of the card's texts, so a new kind needs its own entry there.
   */
  kind: 'deductible' | 'outOfPocket';
  row: AccumulatorRow | undefined;
  /** The percentage that the member pays after reaching the deductible. */
  share?: number;
  chart?: 'bar' | 'donut';
}

/** One of the plan's limits, with how much of it is used, and what happens when it is reached. */
export function LimitCard({ kind, row, share, chart = 'bar' }: LimitCardProps) {
  // The hooks stand above the return for a missing row, because React needs the same hooks in the
  // same order on each render.
  const texts = useTexts('deductibles');
  const isMedicare = useSelector(getOrvStatus);
  const { title, meaning, meaningMedicare } = texts[kind];
  const hasSupplement = useSelector(getPlanKind) === 'supplement';
  // A supplement plan changes only the out-of-pocket text. The deductible keeps its own.
  const none = kind === 'outOfPocket' && hasSupplement ? texts.noneInSupplement : texts[kind].none;
  const usage = usageOf(row);
  // If the plan doesn't mention a limit, it may still exist, so nothing is shown.
  if (!row) return null;
  return (
    <Card style={styles.card}>
      <View style={styles.title}>
        <AppText variant="bodyBold">{title}</AppText>
        <InfoTip title={title}>{isMedicare ? meaningMedicare : meaning}</InfoTip>
      </View>
      {typeof usage === 'string' ? (
        <AppText>{usage === 'none' ? none : texts.notKnown}</AppText>
      ) : (
        <>
          <Spent {...usage} chart={chart} />
          <LimitSentence kind={kind} row={row} share={share} />
        </>
      )}
    </Card>
  );
}

interface SpentProps extends Pick<LimitCardProps, 'chart'> {
  spent: number;
  limit: number;
}

function Spent({ spent, limit, chart }: SpentProps) {
  const texts = useTexts('deductibles');
  const spentOf = fill(texts.spentOf, { amount: formatPrice(limit) });
  const figures = (
    <View style={chart === 'bar' ? styles.line : styles.middle}>
      <AppText variant="amountLarge">{formatPrice(spent)}</AppText>
      <AppText variant="note">{spentOf}</AppText>
    </View>
  );
  // The donut holds the figures inside it and gets them again as one label. With the bar, they
  // stand above it as ordinary text.
  if (chart === 'donut')
    return (
      <Donut values={[spent]} limit={limit} size={180} label={`${formatPrice(spent)} ${spentOf}`}>
        {figures}
      </Donut>
    );
  return (
    <>
      {figures}
      <SegmentBar values={[spent]} limit={limit} />
    </>
  );
}

/**
 * The title's margin of -8 cancels the card's gap of 8 below it.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: 280, gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', marginVertical: -8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  middle: { alignItems: 'center' },
});
