/*
 * Shows an icon button that opens a small bubble of text next to itself. A press measures where
 * the icon is in the window, and the result is stored as the bubble's place. That place is also
 * the open state: while it is undefined nothing is drawn, and closing clears it.
 */
import Info from 'lucide-react-native/icons/info';
import X from 'lucide-react-native/icons/x';
import { type PropsWithChildren, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { IconButton } from '../buttons/IconButton';
import { AppText } from '../text/AppText';
import { useWords } from '../text/useWords';
import { Overlay } from './Overlay';

/**
 * The bubble's greatest width. `margin` is the least distance it keeps from the window's sides.
 */
const widest = 300;
const margin = 20;

interface InfoTipProps extends PropsWithChildren {
  /** What the tip explains. */
  title: string;
  icon?: Drawing;
  color?: string;
  /** For pages that count how often it is opened. */
  onOpen?: () => void;
}

/** An icon next to a word that opens a short explanation. */
export function InfoTip({ title, icon = Info, color = colors.iconPrimary, onOpen, children }: InfoTipProps) {
  const words = useWords();
  const window = useWindowDimensions();
  // In a window 320 wide this gives 280, in one 390 wide the full 300.
  const width = Math.min(widest, window.width - 2 * margin);
  const sign = useRef<ViewInstance>(null);
  const [place, setPlace] = useState<{ left: number; top?: number; bottom?: number }>();

  const open = () => {
    onOpen?.();
    // The measurements arrive in a callback, so the bubble appears only after them. `x` and `y`
    // are the icon's position on the screen, not within its parent.
    sign.current?.measure((_x, _y, signWidth, height, x, y) => {
      // Centres the bubble on the icon, then keeps it within the margins. With a window of 390, a
      // bubble of 300 and an icon 40 wide at x = 340, the centred edge would be 210, so it is
      // limited to 70; at x = 10 it would be -120 and becomes 20.
      const left = Math.max(margin, Math.min(x + (signWidth - width) / 2, window.width - width - margin));
      // Below an icon in the upper half, otherwise above it. Setting `bottom` makes the bubble
      // grow upwards from the icon: at y = 600 in a window 800 high, it is 200.
      const isUpperHalf = y < window.height / 2;
      setPlace(isUpperHalf ? { left, top: y + height } : { left, bottom: window.height - y });
    });
  };
  const close = () => setPlace(undefined);

  // `collapsable={false}` keeps a native view on Android, which would otherwise drop this plain
  // wrapper and leave nothing to measure.
  return (
    <View ref={sign} collapsable={false}>
      <IconButton icon={icon} color={color} label={words.moreAbout(title)} onPress={open} />
      {place ? (
        <Overlay label={title} onDismiss={close}>
          <View style={[styles.bubble, place, { width, maxHeight: window.height / 2 - margin }]}>
            <IconButton icon={X} size={18} label={words.close} onPress={close} style={styles.close} />
            <ScrollView contentContainerStyle={styles.content}>
              <AppText variant="bodyBold" style={styles.title}>
                {title}
              </AppText>
              {typeof children === 'string' ? <AppText variant="small">{children}</AppText> : children}
            </ScrollView>
          </View>
        </Overlay>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', backgroundColor: colors.modalBackgroundPrimary },
  close: { position: 'absolute', top: 2, right: 2, zIndex: 1 },
  content: { padding: 15, gap: 5 },
  title: { marginRight: 30 },
});
