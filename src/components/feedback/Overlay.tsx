import { createContext, type PropsWithChildren, useContext, useState } from 'react';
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
import { useReducedMotion } from '@/native/device/useReducedMotion';
import { lastPress } from '@/native/input/lastPress';
import type { PressPlace } from '@/native/input/pressPlace';
import { cardColumns, textColumn, wideWindow } from '@/themes/metrics';
import { RecordingMark } from '../text/RecordingMark';
import { useSpareRoom } from '../text/useSpareRoom';
import { useOpened } from './useOpened';

export interface OverlayProps extends PropsWithChildren {
  /** What a screen reader says when the window opens. */
  label?: string;
  /** The id of the text that it says then, too. Phones read the whole window. */
  describedBy?: string;
  /** A press beside the window, Escape or the phone's back button. */
  onDismiss: () => void;
  /** Where the window stands: `bottom` is for choices, near the thumb. On tablets they open where they were asked for. */
  place?: 'middle' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

/**
 * While a window fades away, an iPhone opens no other: the next question, the camera or the choice of a file would never
 * come. So its windows are there, and gone, at once.
 */
const mayFade = Platform.OS !== 'ios';

/** Around a window. The smallest phones have less of it: a week of a calendar needs their whole width. */
const MARGIN = 20;

/** Of a `Dialog`. */
export const windowWidth = 420;

/** Where a window begins that has its middle where the member has pressed, as far as the column of the page allows. */
function startOf(x: number, width: number) {
  const besides = (column: number) => Math.max(MARGIN, (width - column) / 2);
  const narrow = besides(textColumn);
  const side = x > narrow && x < width - narrow ? narrow : besides(cardColumns);
  return Math.max(side, Math.min(x - windowWidth / 2, width - windowWidth - side));
}

/** Until a window has faded in, the one below takes the focus back: over another, it is there at once. */
const IsInWindow = createContext(false);

/** A window over the dimmed page. It keeps the focus until it is gone. */
export function Overlay({ label, describedBy, ...frame }: OverlayProps) {
  const isStill = useReducedMotion();
  const isOverAnother = useContext(IsInWindow);
  const { tries, onShow } = useOpened();
  const [press] = useState(lastPress);
  return (
    <Modal
      key={tries}
      onShow={onShow}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape']}
      animationType={mayFade && !isStill && !isOverAnother ? 'fade' : 'none'}
      onRequestClose={frame.onDismiss}
      aria-label={label}
      aria-describedby={describedBy}
    >
      <SafeAreaProvider>
        <KeyboardAvoidingView behavior="padding" style={styles.window}>
          <IsInWindow value={true}>
            <Frame {...frame} press={press} />
          </IsInWindow>
        </KeyboardAvoidingView>
      </SafeAreaProvider>
    </Modal>
  );
}

/** Keeps clear of the edges of the whole screen: the page below may end above a tab bar. */
function Frame({
  children,
  onDismiss,
  place = 'middle',
  style,
  press,
}: OverlayProps & { press?: PressPlace }) {
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const isWide = width >= wideWindow;
  const beside = isWide && place === 'bottom' ? press : undefined;
  const sides = Math.min(MARGIN, Math.max(0, useSpareRoom(0)));
  return (
    <RecordingMark
      as="masked"
      style={[
        styles.frame,
        beside ? styles.beside : styles[isWide ? 'middle' : place],
        { paddingTop: top + MARGIN, paddingBottom: bottom + MARGIN, paddingHorizontal: sides },
        beside && { paddingLeft: startOf(beside.x, width) },
        style,
      ]}
    >
      <View
        style={[StyleSheet.absoluteFill, styles.dimmed]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onDismiss}
      />
      {/* Gives way where the window needs the room. */}
      {beside ? <View style={{ flexShrink: 1, flexBasis: beside.y - top - MARGIN }} /> : null}
      {children}
    </RecordingMark>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  frame: { flex: 1, alignItems: 'center' },
  middle: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  beside: { alignItems: 'flex-start' },
  dimmed: { backgroundColor: 'rgba(34, 33, 33, 0.6)' },
});
