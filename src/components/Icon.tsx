import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

const lineWidth = 1.6;
const drawnSize = 24;

export interface IconProps {
  of: Drawing;
  size?: number;
  color?: string;
  /** Only for an icon that stands alone: what a screen reader says. */
  label?: string;
}

/** A thin-line icon: lines keep their width at every size. */
export function Icon({ of: Picture, size = 22, color = colors.labelPrimary, label }: IconProps) {
  return (
    <Picture
      width={size}
      height={size}
      color={color}
      strokeWidth={(lineWidth * drawnSize) / size}
      {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
    />
  );
}
