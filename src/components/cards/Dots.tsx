/*
 * Draws a dot for each page with the current one filled, and presents the row to screen readers as
 * one labelled image.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { useWords } from '../text/useWords';

interface DotsProps {
  count: number;
  /**
   * Counts from 0, but the label from 1: position 2 is read out as page 3.
   */
  position: number;
}

/** Shows which of several pages the member is on. */
export function Dots({ count, position }: DotsProps) {
  const words = useWords();
  // Must stay below `useWords`, since React needs the same hooks on every render.
  if (count < 2) return null;
  return (
    <View style={styles.row} role="img" aria-label={words.page(position + 1, count)} accessible>
      {Array.from({ length: count }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <View key={page} style={[styles.dot, page === position && styles.current]} />
      ))}
    </View>
  );
}

/**
 * The current dot's border of 5 on both sides fills its width of 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, flexShrink: 1 },
  dot: {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.neutral600,
  },
  current: { borderWidth: 5, borderColor: colors.borderSecondary },
});
