/*
 * Shows the sums for the year and month and the number of claims, each with its name below.
 * Figures that come out empty are left out, and the card vanishes if none remain.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { PlanBreakdown } from '@/services/member/accumulators';

/** Three figures about the year and month, as far as they are known. */
export function SpendCard({ summary = {} }: { summary: PlanBreakdown['claimsSummary'] }) {
  const texts = useTexts('deductibles');
  // The count is turned into a string before the filter, so 0 claims becomes "0" and stays, while
  // an unknown count becomes empty and is dropped.
  const figures = [
    [texts.spentThisYear, formatMoney(summary.YTD)],
    [texts.spentThisMonth, formatMoney(summary.currentMonth)],
    [texts.claimsThisYear, `${summary.totalClaims ?? ''}`],
  ].filter(([, figure]) => figure);
  if (!figures.length) return null;
  return (
    <Card style={styles.card}>
      {figures.map(([name, figure]) => (
        <View key={name} style={styles.figure} accessible>
          <AppText variant="amount">{figure}</AppText>
          <AppText variant="note">{name}</AppText>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  figure: { flexGrow: 1, flexBasis: 170 },
});
