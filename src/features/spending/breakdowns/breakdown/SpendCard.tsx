import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { PlanBreakdown } from '@/services/member/accumulators';

/** The year and the month in three figures. */
export function SpendCard({ summary = {} }: { summary: PlanBreakdown['claimsSummary'] }) {
  const texts = useTexts('deductibles');
  const money = (amount?: number) => formatMoney(amount, { missing: '$0.00' });
  const figures = [
    [texts.spentThisYear, money(summary.YTD)],
    [texts.spentThisMonth, money(summary.currentMonth)],
    [texts.claimsThisYear, `${summary.totalClaims ?? 0}`],
  ];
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
