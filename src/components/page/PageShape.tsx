import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { Card } from '../cards/Card';

/** The shape of a page of cards while its content is on its way. */
export function PageShape({ cards = 3 }: { cards?: number }) {
  const { loading } = useTexts('general');
  return (
    <View style={styles.page} role="status" aria-label={loading} aria-busy accessible>
      {Array.from({ length: cards }, (_, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards are alike
        <Card key={position} style={styles.card}>
          <View style={[styles.line, styles.short]} />
          <View style={[styles.line, styles.long]} />
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10 },
  card: { gap: 12 },
  line: { backgroundColor: colors.neutral200 },
  short: { width: '40%', height: 12 },
  long: { width: '75%', height: 16 },
});
