import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsWide } from './useIsWide';

/** Cards below each other, or side by side if they fit. */
export function Columns({ children }: PropsWithChildren) {
  const parts = Children.toArray(children);
  const inRow = useIsWide() && parts.length > 1;
  return (
    <View style={[styles.parts, inRow && styles.row]}>
      {parts.map((part, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
        <View key={position} style={inRow && styles.half}>
          {part}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { rowGap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  half: { width: '49.2%' },
});
