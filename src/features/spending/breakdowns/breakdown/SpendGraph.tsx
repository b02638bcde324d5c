/*
 * Draws the spending of a month, a quarter or a year as a line, with a sentence above that gives
 * its first and last value. The helpers in course turn the answer's points into the line and its
 * labels; this component picks the series and handles the cases with nothing to draw.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LineGraph } from '@/components/charts/LineGraph';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { SpendingGraph } from '@/services/member/accumulators';
import { fill } from '@/texts/fill';
import { fontPoints } from '@/themes/fontUnit';
import { axisLabels, courseOf, inLines, type Period, wholePoints } from './course';

const labelWidth = 50;
const margins = 70;

/** A graph of the member's spending over a period. */
export function SpendGraph({ graph, period }: { graph: SpendingGraph | null; period: Period }) {
  const texts = useTexts('deductibles');
  const language = useLanguage();
  const { width, fontScale } = useWindowDimensions();
  // Fixed when the graph is first shown, so points, labels and the sentence use the same day, even
  // past midnight.
  const [today] = useState(() => new Date());
  // A quarter has no series of its own and is cut from the annual one by courseOf.
  const series = period === 'month' ? graph?.current_month : graph?.annual;
  const told = wholePoints(series);
  // A missing series, or one whose points are all unusable, means no data. An empty series passes,
  // as it may simply mean that nothing was spent.
  if (!series || (series.length && !told.length)) return <AppText>{texts.deductibleNoData}</AppText>;

  const points = courseOf(told, period, today);
  const [first] = points;
  const last = points.at(-1);
  if (!first || !last) return <AppText>{texts.nothingSpent}</AppText>;

  const course = fill(texts.course, {
    from: formatMoney(first.value),
    to: formatMoney(last.value),
    date: formatDate(today, 'long', { language }) ?? '',
  });
  // The share of the graph's width that one label needs, growing with the member's font size. In a
  // window 390 wide, the label is measured against 320.
  const room = (fontPoints(labelWidth) * fontScale) / (width - margins);
  return (
    <View style={styles.graph}>
      <AppText>{course}</AppText>
      <LineGraph
        points={points}
        axisLabels={inLines(axisLabels(period, today, language), room)}
        write={value => formatMoney(value, { cents: 'never' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ graph: { gap: 10 } });
