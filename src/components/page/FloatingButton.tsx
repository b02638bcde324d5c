/*
 * Draws a pill-shaped button over the bottom centre of its container, with an icon and a title on
 * a gradient. It keeps no state of its own: a press calls the caller's function, and the whole
 * button fades while held. Being positioned absolutely, it takes no room in the layout.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';

interface FloatingButtonProps {
  title: string;
  icon: Drawing;
  /** The colours of the button's gradient, from left to right. */
  color1?: string;
  color2?: string;
  toggle: () => void;
}

/** An action that floats above the bottom of a screen. */
export function FloatingButton(props: FloatingButtonProps) {
  const { title, icon, color1 = colors.core3Dark, color2 = colors.core3Standard, toggle } = props;
  return (
    <Pressable
      role="button"
      onPress={toggle}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <LinearGradient colors={[color1, color2]} start={[0, 0]} end={[1, 0]} style={styles.face}>
        <Icon of={icon} size={20} color={colors.snow} />
        <AppText variant="smallBold" color={colors.snow}>
          {title}
        </AppText>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * From 15 above the bottom and 48 high, the button reaches up to 63, within the 80 that `Screen`
 * keeps free below its content.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 15,
    alignSelf: 'center',
    minWidth: 110,
    borderRadius: 24,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.5)',
  },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 18,
    borderRadius: 24,
  },
  pressed: { opacity: 0.7 },
});
