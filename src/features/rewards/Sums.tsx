/*
 * Lays out amounts above their titles in a row that wraps when space runs short. Sums without a
 * value drop out first, and if none is left, not even an empty card is rendered.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { RecordingMark } from '@/components/text/RecordingMark';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';

export interface Sum {
  title: string;
  value?: string;
}

/** Yearly amounts side by side. Unknown ones are left out. */
export function Sums({ sums }: { sums: readonly Sum[] }) {
  const { fontScale } = useWindowDimensions();
  // Grows with the system's font size, so large text wraps to another line instead of being
  // squeezed: a scale of 2 doubles the width.
  const flexBasis = fontPoints(90) * fontScale;
  // Filtered before `map`, so that `place` is 0 for the first visible sum, which gets no dividing
  // line.
  const known = sums.filter(({ value }) => value);
  if (!known.length) return null;
  return (
    <RecordingMark as="leftOut">
      <Card style={styles.sums}>
        {known.map(({ title, value }, place) => (
          <View key={title} accessible style={[styles.sum, { flexBasis }, place > 0 && styles.line]}>
            <AppText variant="amount">{value}</AppText>
            <AppText variant="note">{title}</AppText>
          </View>
        ))}
      </Card>
    </RecordingMark>
  );
}

const styles = StyleSheet.create({
  sums: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  sum: { flexGrow: 1 },
  line: { paddingLeft: 15, borderLeftWidth: 1, borderLeftColor: colors.listSeparatorPrimary },
});
