import type { ReactNode } from 'react';
import { type PressableProps, StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import type { TextVariant } from '@/themes/text';
import { PressableLink } from '../buttons/PressableLink';
import type { Press } from '../buttons/usePress';
import { AppText } from '../text/AppText';
import { NamedIcon } from '../text/NamedIcon';

const largeSign = isTablet ? 45 : 35;

/** `name` is read first, `sign` is seen first. `plain` needs the least room: four stand on a phone's line. */
const FACES = {
  name: { iconSize: 24, text: 'bodyBold' },
  sign: { iconSize: largeSign, text: 'smallBold' },
  plain: { iconSize: largeSign, text: 'tab' },
} satisfies Record<string, { iconSize: number; text: TextVariant }>;

interface TileProps extends Pick<PressableProps, 'role' | 'aria-checked' | 'disabled'> {
  /** The key of what it leads to, which names its drawing too. */
  destination?: string | null;
  title: string;
  onPress: Press;
  face?: keyof typeof FACES;
  /** The colour of a circle around the sign. */
  ring?: string;
  /** Lies over a corner, such as a count. */
  children?: ReactNode;
}

/** Drawings are named like the keys, with a capital and without hyphens. */
const drawingOf = (key: string) =>
  key
    .trim()
    .replaceAll('-', '')
    .replace(/^./, first => first.toUpperCase());

/** A destination with its sign. Stands in a `TileGrid`. */
export function Tile({
  destination,
  title,
  onPress,
  face = 'name',
  ring,
  children,
  ...pressable
}: TileProps) {
  const { iconSize, text } = FACES[face];
  const isCentered = face !== 'name';
  const around = { width: iconSize * 1.6, borderColor: ring };
  return (
    <PressableLink
      {...pressable}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        isCentered && styles.centered,
        face === 'plain' && styles.plain,
        pressable['aria-checked'] && styles.chosen,
        pressed && styles.pressed,
      ]}
    >
      <View style={ring ? [styles.ring, around] : null}>
        <NamedIcon name={drawingOf(destination ?? '')} size={iconSize} color={colors.iconPrimary} />
      </View>
      <AppText variant={text} color={colors.labelPrimary} centered={isCentered}>
        {title}
      </AppText>
      {children}
    </PressableLink>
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
  centered: { alignItems: 'center', justifyContent: 'flex-start', gap: 8, paddingHorizontal: 4 },
  plain: {
    marginHorizontal: -5,
    paddingHorizontal: 0,
    borderWidth: 0,
    backgroundColor: colors.transparent,
  },
  chosen: { padding: 14, borderWidth: 2, backgroundColor: colors.core1Light },
  pressed: { opacity: 0.5 },
  ring: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 100,
  },
});
