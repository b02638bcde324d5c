import type { PropsWithChildren } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReducedMotion } from '@/native/useReducedMotion';
import { wideWindow } from '@/themes/metrics';
import { RecordingMark } from '../text/RecordingMark';
import { useOpened } from './useOpened';

export interface OverlayProps extends PropsWithChildren {
  /** What a screen reader says when the window opens. */
  label?: string;
  /** The id of the text that it says then, too. Phones read the whole window. */
  describedBy?: string;
  /** A press beside the window, Escape or the phone's back button. */
  onDismiss: () => void;
  /** Where the window stands: `bottom` is for choices, near the thumb. Wide windows have no thumb there. */
  place?: 'middle' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

/**
 * While a window fades away, an iPhone opens no other: the next question, the camera or the choice of a file would never
 * come. So its windows are there, and gone, at once.
 */
const mayFade = Platform.OS !== 'ios';

/** A window over the dimmed page. It keeps the focus until it is gone. */
export function Overlay({ label, describedBy, ...frame }: OverlayProps) {
  const isStill = useReducedMotion();
  const { tries, onShow } = useOpened();
  return (
    <Modal
      key={tries}
      onShow={onShow}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape']}
      animationType={mayFade && !isStill ? 'fade' : 'none'}
      onRequestClose={frame.onDismiss}
      aria-label={label}
      aria-describedby={describedBy}
    >
      <SafeAreaProvider>
        <KeyboardAvoidingView behavior="padding" style={styles.window}>
          <Frame {...frame} />
        </KeyboardAvoidingView>
      </SafeAreaProvider>
    </Modal>
  );
}

/** Keeps clear of the edges of the whole screen: the page below may end above a tab bar. */
function Frame({ children, onDismiss, place = 'middle', style }: OverlayProps) {
  const { top, bottom } = useSafeAreaInsets();
  const isWide = useWindowDimensions().width >= wideWindow;
  return (
    <RecordingMark
      as="masked"
      style={[
        styles.frame,
        styles[isWide ? 'middle' : place],
        { paddingTop: top + 20, paddingBottom: bottom + 20 },
        style,
      ]}
    >
      <View
        style={[StyleSheet.absoluteFill, styles.dimmed]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onDismiss}
      />
      {children}
    </RecordingMark>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  frame: { flex: 1, alignItems: 'center', paddingHorizontal: 20 },
  middle: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  dimmed: { backgroundColor: 'rgba(34, 33, 33, 0.6)' },
});
