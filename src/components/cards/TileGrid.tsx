import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fontPoints } from '@/themes/fontUnit';

const pageMargins = 40;
const gap = 10;

interface TileGridProps extends PropsWithChildren {
  /** There are fewer if they don't fit. */
  perLine: number;
  /** The width that a tile needs for its text, at the usual text size. */
  narrowest?: number;
}

/** `Tile`s side by side, all equally wide. */
export function TileGrid({ perLine, narrowest = 95, children }: TileGridProps) {
  const { width, fontScale } = useWindowDimensions();
  const room = Math.floor((width - pageMargins) / (fontPoints(narrowest) * fontScale));
  const part = `${100 / Math.max(1, Math.min(perLine, room))}%` as const;
  return (
    <View style={styles.grid}>
      {Children.map(children, tile => (
        <View style={[styles.place, { width: part }]}>{tile}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -gap / 2 },
  place: { padding: gap / 2 },
});
