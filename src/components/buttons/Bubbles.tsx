import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

interface BubblesProps {
  size?: number;
  color?: string;
  /** What a screen reader says. Pass "" if something else says it. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Something small is loading: inside a button, at the end of a list. */
export function Bubbles({ size = 20, color = colors.frogBlackColor, label, style }: BubblesProps) {
  const { loading } = useTexts('general');
  const name = label ?? loading;
  return (
    <ActivityIndicator
      size={size}
      color={color}
      accessible={name !== ''}
      // `ActivityIndicator` ignores `aria-label` on phones.
      accessibilityLabel={name}
      aria-hidden={name === ''}
      style={style}
    />
  );
}
