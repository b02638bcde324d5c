/*
 * Draws a pressable tile with an icon and a title. It starts at its share of the line, keeps to a
 * minimum width and grows into the space that is left, which relies on a parent that lays tiles
 * out in a wrapping row.
 */
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { AppText } from '@/components/AppText';
import { NamedIcon } from '@/components/NamedIcon';
import { type Press, usePress } from '@/components/usePress';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { useIsWide } from '../useIsWide';

interface TileProps {
  /** The name of a drawing. */
  icon: string;
  title: string;
  onPress: Press;
}

/** A destination with its sign: two on a line, more on a tablet, fewer with large text. */
export function Tile({ icon, title, onPress }: TileProps) {
  const { pressOnce } = usePress(onPress);
  // Widens the minimum with the text: a scale of 1.5 makes it half as wide again, so fewer tiles
  // fit.
  const { fontScale } = useWindowDimensions();
  // Leaves room for gaps: four times 22% is 88%, and twice 45% is 90%.
  const flexBasis = useIsWide() ? '22%' : '45%';
  return (
    <Pressable
      role="link"
      onPress={pressOnce}
      style={({ pressed }) => [
        styles.tile,
        { flexBasis, minWidth: fontPoints(110) * fontScale },
        pressed && styles.pressed,
      ]}
    >
      <NamedIcon name={icon} size={24} color={colors.iconPrimary} />
      <AppText variant="bodyBold">{title}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 15,
    minHeight: 92,
    padding: 15,
    borderWidth: 1,
    borderColor: colors.tileBorder,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  pressed: { opacity: 0.5 },
});
