import { StyleSheet, View } from 'react-native';
import { visitsOf } from '@/care/provider/marks';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { formatMoney, parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import type { Column } from './useComparison';

const UNKNOWN = '----';

/** Negative amounts mean that the price is unknown. */
const moneyOf = (amount: string | undefined) =>
  (parseMoney(amount) ?? -1) < 0 ? UNKNOWN : formatMoney(amount);

/** The cost of the same care at each provider: the price, the plan's part and, in bold, the member's part. */
export function ComparedCosts({ columns }: { columns: readonly Column[] }) {
  const { cost } = useTexts('providerSearch');
  const costs = columns.map(({ details }) => ('costDetails' in details && details.costDetails) || []);
  const titles = [...new Set(costs.flatMap(rows => rows.map(({ title }) => title)))];
  if (!titles.length) return null;
  // Providers who only see patients by video have no office visits.
  const isByVideo = columns.some(({ details }) => visitsOf(details) === 'video');
  const description = isByVideo ? undefined : costs.flat().find(row => row.description)?.description;
  // If a price is unknown, its list is shorter. The member's own part must still be last.
  const own = costs.find(rows => rows.length === titles.length)?.at(-1)?.title ?? titles.at(-1);
  const ordered = [...titles.filter(title => title !== own), ...(own ? [own] : [])];
  return (
    <Card style={styles.card}>
      <AppText variant="smallBold">{[cost, description].filter(Boolean).join(': ')}</AppText>
      {ordered.map(title => (
        <View key={title} style={title === own && styles.own}>
          <AppText variant="note">{title}</AppText>
          <View style={styles.row}>
            {costs.map((rows, place) => {
              const amount = moneyOf(rows.find(row => row.title === title)?.amount);
              return (
                <AppText
                  // biome-ignore lint/suspicious/noArrayIndexKey: a column is identified by its position
                  key={place}
                  variant={title === own ? 'bodyBold' : 'body'}
                  color={amount === UNKNOWN ? colors.labelSecondary : undefined}
                  style={styles.cell}
                >
                  {amount}
                </AppText>
              );
            })}
          </View>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  own: { borderTopWidth: 1, borderTopColor: colors.borderPrimary, paddingTop: 6 },
  row: { flexDirection: 'row', gap: 10 },
  cell: { flex: 1 },
});
