/*
 * Puts the two limit cards side by side, or below each other where the space is narrow.
 */
import { StyleSheet, View } from 'react-native';
import type { Amounts } from '../useAmounts';
import { LimitCard, type LimitCardProps } from './LimitCard';

interface LimitCardsProps extends Pick<LimitCardProps, 'chart'> {
  amounts: Amounts['amounts'];
}

/** The deductible and the out-of-pocket maximum. */
export function LimitCards({ amounts, chart }: LimitCardsProps) {
  // Only the deductible's card needs the coinsurance, for the sentence shown once that limit is
  // met.
  const { deductible, outOfPocket, coinsurance } = amounts;
  return (
    <View style={styles.cards}>
      <LimitCard kind="deductible" row={deductible} share={coinsurance?.coinsurance} chart={chart} />
      <LimitCard kind="outOfPocket" row={outOfPocket} chart={chart} />
    </View>
  );
}

/**
 * Two cards with a basis of 280 and this gap need 575 to share a line.
 */
const styles = StyleSheet.create({ cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 } });
