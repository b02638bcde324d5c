import type { PropsWithChildren } from 'react';
import { Modal, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReducedMotion } from './useReducedMotion';

export interface OverlayProps extends PropsWithChildren {
  /** What a screen reader says when the window opens. */
  label?: string;
  /** A press beside the window, Escape or the phone's back button. */
  onDismiss: () => void;
  /** Where the window stands: `bottom` is for choices, near the thumb. */
  place?: 'middle' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

/** A window over the dimmed page. It keeps the focus until it is gone. */
export function Overlay({ children, label, onDismiss, place = 'middle', style }: OverlayProps) {
  const isStill = useReducedMotion();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      animationType={isStill ? 'none' : 'fade'}
      onRequestClose={onDismiss}
      aria-label={label}
    >
      <View
        style={[styles.frame, styles[place], { paddingTop: top + 20, paddingBottom: bottom + 20 }, style]}
      >
        <View
          style={[StyleSheet.absoluteFill, styles.dimmed]}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onDismiss}
        />
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', paddingHorizontal: 20 },
  middle: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  dimmed: { backgroundColor: 'rgba(34, 33, 33, 0.6)' },
});
