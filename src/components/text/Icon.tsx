import { StyleSheet } from 'react-native';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

const lineWidth = 1.6;
const drawnSize = 24;

export interface IconProps {
  of: Drawing;
  size?: number;
  color?: string;
}

/** An icon with thin lines, equally thin at every size. Text next to it has to say what it means. */
export function Icon({ of: Picture, size = 22, color = colors.labelPrimary }: IconProps) {
  return (
    <Picture
      width={size}
      height={size}
      color={color}
      strokeWidth={(lineWidth * drawnSize) / size}
      aria-hidden
      style={styles.icon}
    />
  );
}

const styles = StyleSheet.create({
  // Browsers would shrink it to make room for long words.
  icon: { flexShrink: 0 },
});
