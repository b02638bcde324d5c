/*
 * Draws a pressable box with a title and optional icons, in a colour that shows whether it is
 * chosen. The `role` decides more than what is announced: a button has small bold text and no
 * checked state, while a checkbox or radio has body text and a checked state. The chip keeps no
 * state, so a press shows only once the caller passes a new `isChosen`.
 */
import { Pressable, type Role, StyleSheet, View } from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { touchSize } from '@/themes/metrics';
import type { Press } from '../../buttons/usePress';
import { AppText } from '../../text/AppText';
import { Icon } from '../../text/Icon';

interface ChipProps {
  title: string;
  /** Before the title. */
  icon?: Drawing;
  /** After the title: shows what a press does to the chip. */
  sign?: Drawing;
  /**
   * Changes the colours and the border for each role, but is announced as checked or unchecked
   * only for a checkbox or radio.
   */
  isChosen?: boolean;
  role?: Extract<Role, 'button' | 'checkbox' | 'radio'>;
  /** What a screen reader says instead of the title. */
  label?: string;
  onPress: Press;
}

/** A small box with a few words: a choice to switch on or off, or one to remove. */
export function Chip(props: ChipProps) {
  const { title, icon, sign, isChosen = false, role = 'button', label, onPress } = props;
  const color = isChosen ? colors.hyperlinkPrimary : colors.labelPrimary;
  return (
    <Pressable
      role={role}
      aria-checked={role === 'button' ? undefined : isChosen}
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.area, pressed && styles.pressed]}
      {...keyStop(role !== 'radio' || isChosen)}
    >
      <View style={[styles.chip, isChosen && styles.chosen]}>
        {icon ? <Icon of={icon} size={16} color={color} /> : null}
        <AppText variant={role === 'button' ? 'smallBold' : 'body'} color={color} style={styles.title}>
          {title}
        </AppText>
        {sign ? <Icon of={sign} size={14} color={color} /> : null}
      </View>
    </Pressable>
  );
}

/**
 * `chosen` has a border one pixel wider and padding one pixel smaller than `chip` (2 + 11 = 1 + 12
 * across, 2 + 4 = 1 + 5 down), so the chip keeps its size when it is switched. Change these values
 * together.
 */
const styles = StyleSheet.create({
  area: { minHeight: touchSize, maxWidth: '100%', paddingVertical: 4 },
  pressed: { opacity: 0.5 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minWidth: touchSize,
    minHeight: 36,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: colors.neutral600,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  chosen: {
    paddingHorizontal: 11,
    paddingVertical: 4,
    borderWidth: 2,
    borderColor: colors.hyperlinkPrimary,
    backgroundColor: colors.core1Light,
  },
  title: { flexShrink: 1 },
});
