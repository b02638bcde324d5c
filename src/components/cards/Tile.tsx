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

/** `name` emphasises the title, `sign` the icon. `plain` is the smallest: four fit into a phone's width. */
const FACES = {
  name: { iconSize: 24, text: 'bodyBold' },
  sign: { iconSize: largeSign, text: 'smallBold' },
  plain: { iconSize: largeSign, text: 'tab' },
} satisfies Record<string, { iconSize: number; text: TextVariant }>;

interface TileProps extends Pick<PressableProps, 'role' | 'aria-checked' | 'disabled'> {
  /** The key of the destination, which also determines the icon. */
  destination?: string | null;
  title: string;
  onPress: Press;
  face?: keyof typeof FACES;
  /** The colour of a circle around the icon. */
  ring?: string;
  /** Drawn over a corner, such as a count. */
  children?: ReactNode;
}

/** Icons are named like the keys, with a capital letter and without hyphens. */
const drawingOf = (key: string) =>
  key
    .trim()
    .replaceAll('-', '')
    .replace(/^./, first => first.toUpperCase());

/** A destination with its icon. Use it in a `TileGrid`. */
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
        isCentered ? styles.centered : styles.named,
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
  /** On small phones, long words need the room. */
  named: { paddingRight: 8 },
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
