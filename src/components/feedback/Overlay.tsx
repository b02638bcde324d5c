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
import { ShowAll } from '@/navigation/useKeptScroll';
import { cardColumns, textColumn, wideWindow } from '@/themes/metrics';
import { RecordingMark } from '../text/RecordingMark';
import { useSpareRoom } from '../text/useSpareRoom';
import { useOpened } from './useOpened';

export interface OverlayProps extends PropsWithChildren {
  /** What a screen reader says when the window opens. */
  label?: string;
  /** The id of a text that is also read then. Phones read the whole window. */
  describedBy?: string;
  /** Called for a press outside the window, Escape or the phone's back button. */
  onDismiss: () => void;
  /** Replaces `onDismiss` for a press outside the window. */
  onPressBeside?: () => void;
  /** Where the window appears: `bottom` is for choices, near the thumb, and on tablets near the press. */
  place?: 'middle' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

/**
 * While one window fades out, an iPhone can't open another: the next question, the camera or the file picker
 * would never appear. So there, windows open and close without fading.
 */
const mayFade = Platform.OS !== 'ios';

/** In milliseconds. So soon after a window has opened, a press beside it belongs to a double click on its button. */
const DOUBLE_CLICK = 500;

/** Around a window. It is smaller on the smallest phones, where a week of a calendar needs the full width. */
const MARGIN = 20;

/** The width of a `Dialog`. */
export const windowWidth = 420;

/** The left edge of a window that is centred on the member's press, as far as the page's column allows. */
function startOf(x: number, width: number) {
  const besides = (column: number) => Math.max(MARGIN, (width - column) / 2);
  const narrow = besides(textColumn);
  const side = x > narrow && x < width - narrow ? narrow : besides(cardColumns);
  return Math.max(side, Math.min(x - windowWidth / 2, width - windowWidth - side));
}

/** While a window fades in, the one below would take the focus back, so those over others don't fade. */
const IsInWindow = createContext(false);

/** A window over the dimmed page. It keeps the focus until it closes. */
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
            <ShowAll value={null}>
              <Frame {...frame} press={press} />
            </ShowAll>
          </IsInWindow>
        </KeyboardAvoidingView>
      </SafeAreaProvider>
    </Modal>
  );
}

/** Stays within the safe area of the whole screen, since the page below may end above a tab bar. */
function Frame({
  children,
  onDismiss,
  onPressBeside = onDismiss,
  place = 'middle',
  style,
  press,
}: OverlayProps & { press?: PressPlace }) {
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const [openedAt] = useState(Date.now);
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
        onStartShouldSetResponder={() => Math.abs(Date.now() - openedAt) > DOUBLE_CLICK}
        onResponderRelease={event => {
          // On touch screens, browsers would also press what is below the window.
          event.preventDefault();
          onPressBeside();
        }}
      />
      {/* Shrinks if the window needs the space. */}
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
