/*
 * Draws the same prices in two shapes: a table with a column for each kind of pharmacy, and a list
 * of tiers with a row for each price. Both go through KINDS, so its order sets that of the columns
 * and rows. A missing price leaves an empty cell in the table, which keeps the columns in line,
 * but no row in the list.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { AmountRow } from '../blocks/AmountRow';
import type { TierPrices } from './pharmacyPrices';

interface PricesProps {
  prices: readonly TierPrices[];
}

const KINDS = ['standardPharmacy', 'preferredPharmacy'] as const;

/**
 * Either cell may be missing, but pharmacyPrices gives both the same tierType and drops tiers with
 * neither. The name is also the React key, so tiers must have different names.
 */
const tierOf = ({ standardPharmacy, preferredPharmacy }: TierPrices) =>
  preferredPharmacy?.tierType ?? standardPharmacy?.tierType ?? '';

/** One column for each kind of pharmacy. Those without any price stay empty. */
export function TabletView({ prices }: PricesProps) {
  const texts = useTexts('unBoxYourPlan');
  return (
    <View role="table" aria-label={texts.medicineTier} style={styles.table}>
      <View role="row" style={styles.row}>
        <View role="columnheader" style={styles.tier} />
        {KINDS.map(kind => {
          // One price in any tier is enough for the column to get its heading and colour.
          const isUsed = prices.some(tier => tier[kind]);
          return (
            <View key={kind} role="columnheader" style={[styles.cell, isUsed && styles.head]}>
              <AppText variant="bodyBold" centered>
                {isUsed ? texts[kind] : ''}
              </AppText>
            </View>
          );
        })}
      </View>
      {prices.map(tier => (
        <View key={tierOf(tier)} role="row" style={styles.row}>
          <View role="rowheader" style={styles.tier}>
            <AppText style={styles.right}>{tierOf(tier)}</AppText>
          </View>
          {KINDS.map(kind => (
            <View key={kind} role="cell" style={[styles.cell, tier[kind] && styles.price]}>
              <AppText variant="amount" centered>
                {tier[kind]?.value ?? ''}
              </AppText>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/** The tiers in one column, each with its prices by kind of pharmacy. */
export function PhoneView({ prices }: PricesProps) {
  return prices.map(tier => (
    <View key={tierOf(tier)} style={styles.block}>
      <AppText variant="heading">{tierOf(tier)}</AppText>
      {KINDS.map(kind => {
        const cell = tier[kind];
        return cell ? <AmountRow key={kind} amount={cell.value} label={cell.title} /> : null;
      })}
    </View>
  ));
}

/**
 * Header and price rows are laid out separately and line up because they share these proportions.
 * In a table 1000 wide, two gaps take 34, and the other 966 are split 0.8 : 1.1 : 1.1, so about
 * 258 for the tier and 354 for each kind.
 */
const styles = StyleSheet.create({
  table: { gap: 5 },
  row: { flexDirection: 'row', columnGap: '1.7%' },
  tier: { flex: 0.8, justifyContent: 'center' },
  right: { textAlign: 'right' },
  cell: { flex: 1.1, justifyContent: 'center', minHeight: 60, padding: 10 },
  head: { backgroundColor: colors.core1Light },
  price: { backgroundColor: colors.cardTertiaryBackgroundColor },
  block: { gap: 8 },
});
