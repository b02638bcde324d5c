/*
 * Lays out a description and an amount beside a money icon, in a single row.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { NamedIcon } from '@/components/text/NamedIcon';

interface BalanceCardProps {
  descriptionText: string;
  /** The formatted amount. */
  amount: string;
}

/** An amount with its description, on the older pages. */
export function BalanceCard({ descriptionText, amount }: BalanceCardProps) {
  // Affects only the icon, which is 50 on wide pages and 30 on others.
  const isWide = useIsWide();
  // The inner view is accessible as a whole, so a screen reader takes the description and the
  // amount together.
  return (
    <Card style={styles.card}>
      <NamedIcon name="usd" size={isWide ? 50 : 30} />
      <View accessible style={styles.texts}>
        <AppText variant="note">{descriptionText}</AppText>
        <AppText variant="amount">{amount}</AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  texts: { flex: 1 },
});
