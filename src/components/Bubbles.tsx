import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/themes/colors';

interface BubblesProps {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Something small is on its way: inside a button, at the end of a list. */
export function Bubbles({ size = 20, color = colors.frogBlackColor, style }: BubblesProps) {
  return <ActivityIndicator size={size} color={color} style={style} />;
}
