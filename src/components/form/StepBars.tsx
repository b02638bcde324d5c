import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';

/** The member's progress. Text next to it says the same. */
export function StepBars({ step, count }: { step: number; count: number }) {
  return (
    <View style={styles.bars} aria-hidden>
      {Array.from({ length: count }, (_, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place
        <View key={position} style={[styles.bar, position < step && styles.done]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', gap: 5 },
  bar: { flex: 1, height: 5, backgroundColor: colors.core1Light },
  // A border remains if the member's own colours remove backgrounds.
  done: { borderTopWidth: 5, borderColor: colors.core3Standard },
});
