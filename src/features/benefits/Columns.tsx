import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { isTablet } from '@/themes/metrics';

/** Cards side by side on a tablet, one under the other on a phone. */
export function Columns({ children }: PropsWithChildren) {
  return (
    <View style={styles.cards}>
      {Children.toArray(children).map((card, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the place belongs to no card
        <View key={position} style={isTablet ? styles.half : styles.whole}>
          {card}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  whole: { width: '100%' },
  half: { width: '49.2%' },
});
