import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Drawing } from '@/themes/drawings';
import { touchSize } from '@/themes/metrics';
import { Icon } from '../text/Icon';
import { useFocusWhen } from './useFocusWhen';
import type { Press } from './usePress';

interface IconButtonProps {
  icon: Drawing;
  /** What a screen reader says. */
  label: string;
  onPress: Press;
  size?: number;
  color?: string;
  disabled?: boolean;
  /** Takes the focus when this becomes true. */
  takesFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Only for the few icons that everybody knows: close, previous, next, more about this. */
export function IconButton(props: IconButtonProps) {
  const { icon, label, onPress, size = 20, color, disabled, takesFocus = false, style } = props;
  return (
    <Pressable
      ref={useFocusWhen(takesFocus)}
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, (pressed || disabled) && styles.faded, style]}
    >
      <Icon of={icon} size={size} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.35 },
});
