import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { visitsOf } from '@/care/provider/marks';
import { useCareNameFor } from '@/care/useCareName';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { formatMoney, parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { ChoosingContext } from '../details/choosing';
import { ComparedRow } from './ComparedRow';
import type { Column } from './useComparison';

const UNKNOWN = '----';

/** Negative amounts mean that the price is unknown. */
const moneyOf = (amount: string | undefined) =>
  (parseMoney(amount) ?? -1) < 0 ? UNKNOWN : formatMoney(amount);

const costsOf = ({ details }: Column) => ('costDetails' in details && details.costDetails) || [];

/** The cost of the same care at each provider: the price, the plan's part and, in bold, the member's part. */
export function ComparedCosts({ columns }: { columns: readonly Column[] }) {
  const { cost } = useTexts('providerSearch');
  const nameCare = useCareNameFor(useContext(ChoosingContext).personNum);
  const costs = columns.map(costsOf);
  const titles = [...new Set(costs.flatMap(rows => rows.map(({ title }) => title)))];
  if (!titles.length) return null;
  // Providers who only see patients by video have no office visits.
  const isByVideo = columns.some(({ details }) => visitsOf(details) === 'video');
  const description = isByVideo ? undefined : costs.flat().find(row => row.description)?.description;
  // If a price is unknown, its list is shorter. The member's own part must still be last.
  const own = costs.find(rows => rows.length === titles.length)?.at(-1)?.title ?? titles.at(-1);
  const ordered = [...titles.filter(title => title !== own), ...(own ? [own] : [])];
  const amountOf = (title: string) => (column: Column) =>
    moneyOf(costsOf(column).find(row => row.title === title)?.amount);
  return (
    <Card style={styles.card}>
      <View role="row">
        <View role="rowheader">
          <AppText variant="smallBold">{nameCare([cost, description].filter(Boolean).join(': '))}</AppText>
        </View>
      </View>
      {ordered.map(title => {
        const amount = amountOf(title);
        return (
          <View key={title} style={title === own && styles.own}>
            <ComparedRow columns={columns} title={title} isQuiet linesOf={column => [amount(column)]}>
              {column => (
                <AppText
                  variant={title === own ? 'bodyBold' : 'body'}
                  color={amount(column) === UNKNOWN ? colors.labelSecondary : undefined}
                >
                  {amount(column)}
                </AppText>
              )}
            </ComparedRow>
          </View>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  own: { borderTopWidth: 1, borderTopColor: colors.borderPrimary, paddingTop: 6 },
});
