import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';

export const MOST_STARS = 5;
const places = Array.from({ length: MOST_STARS }, (_, place) => place + 1);

/** A score out of five, drawn to the tenth. Put the number next to it: screen readers skip the stars. */
export function Stars({ score, size = 16 }: { score: number; size?: number }) {
  const row = (fill: string) =>
    places.map(place => (
      <Star
        key={place}
        width={size}
        height={size}
        color={colors.core3Standard}
        strokeWidth={1.6}
        fill={fill}
        style={styles.star}
      />
    ));
  const share = Math.min(Math.max(score / MOST_STARS, 0), 1);
  return (
    <View aria-hidden style={{ width: size * MOST_STARS, height: size }}>
      <View style={styles.row}>{row('none')}</View>
      <View style={[styles.row, styles.filled, { width: `${share * 100}%` }]}>
        {row(colors.core3Standard)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Stars that are cut off must not shrink to fit.
  star: { flexShrink: 0 },
  filled: { position: 'absolute', left: 0, top: 0, overflow: 'hidden' },
});
