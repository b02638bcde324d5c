import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { colors } from '@/themes/colors';

const lineWidth = 1.6;
const drawnSize = 24;

/** An icon of `lucide-react-native/icons/…`, or a drawing of our own that takes the same properties. */
export type Drawing = ComponentType<SvgProps>;

interface IconProps {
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
