/*
 * Draws one card per part of the treatment, with the provider and price of each estimate on show
 * next to each other. The places pick the wanted cells from each row, and a warning sign appears
 * beside the title if any of the picked cells has a gap.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { numberOf } from '@/care/selectors';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { ComparedService } from '@/services/member/estimates';
import { colors } from '@/themes/colors';

interface ComparedServicesProps {
  /**
   * In each row, the first entry gives the title and the rest are the cells, one per compared
   * estimate.
   */
  services: readonly (readonly ComparedService[])[];
  /** The places of the estimates on show among all that were compared. */
  places: readonly number[];
}

/**
 * A missing status doesn't count as a gap.
 */
const hasGap = ({ costAvailabilityStatus: status }: ComparedService) =>
  status === 'NOT_AVAILABLE' || status === 'PARTIALLY_AVAILABLE';

/** Each part of the treatment: who does it in each estimate, and at which price. */
export function ComparedServices({ services, places }: ComparedServicesProps) {
  const { notAvailableLabel } = useTexts('setsOfServicesCompare');
  // The status goes before the amount: NOT_AVAILABLE hides even a total that was sent. A partial
  // price is still shown, in the caution colour.
  const priceOf = ({ claimServiceTotal, costAvailabilityStatus }: ComparedService) => {
    const amount = costAvailabilityStatus === 'NOT_AVAILABLE' ? null : numberOf(claimServiceTotal);
    return amount === null ? notAvailableLabel : formatMoney(amount);
  };
  return services.map(([title, ...cells], row) => {
    // With places [0, 2], the second estimate is left out. A place without a cell gives undefined,
    // which is shown as not available but without the caution colour.
    const shown = places.map(place => cells[place]);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a treatment may have the same part twice
      <Card key={row} style={styles.card}>
        <View style={styles.title}>
          <AppText variant="smallBold">{title?.claimDisplayname}</AppText>
          {shown.some(cell => cell && hasGap(cell)) ? (
            <Icon of={TriangleAlert} size={16} color={colors.cautionText} />
          ) : null}
        </View>
        <View style={styles.row}>
          {shown.map((cell, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
            <View key={column} style={styles.cell}>
              <AppText variant="small">{cell?.providerDisplayName}</AppText>
              <AppText variant="bodyBold" color={cell && hasGap(cell) ? colors.cautionText : undefined}>
                {cell ? priceOf(cell) : notAvailableLabel}
              </AppText>
            </View>
          ))}
        </View>
      </Card>
    );
  });
}

/**
 * The cells share the width equally, and minWidth 0 lets them shrink below the width of a long
 * provider name.
 */
const styles = StyleSheet.create({
  card: { gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  row: { flexDirection: 'row', gap: 10 },
  cell: { flex: 1, minWidth: 0 },
});
