/*
 * Lays out a modal window inside `Overlay`: an optional cross, then a scrolling area with picture,
 * title, message and the caller's content, then the buttons. What `Dialog` doesn't use itself
 * passes on to `Overlay`, which handles presses beside the window and the back button. The buttons
 * are built once and placed in one of two spots, depending on the room the window has.
 */
import X from 'lucide-react-native/icons/x';
import { type ReactNode, useId, useRef } from 'react';
import { type DimensionValue, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { ToTop } from '@/navigation/useKeptScroll';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import { IconButton } from '../buttons/IconButton';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { useHasRoom } from '../text/useHasRoom';
import { useWords } from '../text/useWords';
import { Overlay, type OverlayProps, windowWidth } from './Overlay';

export interface DialogProps extends Pick<OverlayProps, 'label' | 'place' | 'onDismiss' | 'onPressBeside'> {
  picture?: Drawing;
  title?: string;
  message?: string;
  children?: ReactNode;
  buttons?: AppButtonProps[];
  /** Shows a cross that closes it. */
  closable?: boolean;
  /**
   * The window's own height. The style's `maxHeight` of 100% still caps it, and without a value
   * the content decides.
   */
  height?: DimensionValue;
}

/**
 * A button without a `kind` counts as main, so it also moves to the end: Save (no kind) and Cancel
 * (`link`) are drawn as Cancel, Save.
 */
const isMain = ({ kind = 'main' }: AppButtonProps) => kind === 'main';

/** The main button comes last in every dialog, where the thumb expects it. */
const mainLast = (buttons: readonly AppButtonProps[]) => [
  ...buttons.filter(button => !isMain(button)),
  ...buttons.filter(isMain),
];

/** The window for alerts and for the app's own modal windows. */
export function Dialog(props: DialogProps) {
  // `onDismiss` stays in `overlay`, so the cross and `Overlay` call the same function.
  const { picture, title, message, children, buttons = [], closable, height, ...overlay } = props;
  const words = useWords();
  const hasRoom = useHasRoom();
  const messageId = useId();
  // Lets the content below move this scroll area through `ToTop`: without an argument it jumps to
  // the top, without animation.
  const content = useRef<ScrollViewInstance>(null);
  // Null without buttons, so that no padded strip is left below the content. Titles serve as keys
  // and so have to differ within one dialog.
  const row = buttons.length ? (
    <View style={styles.buttons}>
      {mainLast(buttons).map(button => (
        <AppButton key={button.title} {...button} />
      ))}
    </View>
  ) : null;
  // The window's name is the first non-empty one of label, title and message. The message is
  // linked as a description only when there is a title, because without one it may already be the
  // name and would be read twice.
  return (
    <Overlay
      {...overlay}
      label={overlay.label || title || message}
      describedBy={title && message ? messageId : undefined}
    >
      <View style={[styles.dialog, { height }]}>
        {closable ? (
          <IconButton icon={X} label={words.close} onPress={overlay.onDismiss} style={styles.close} />
        ) : null}
        <ScrollView
          ref={content}
          style={styles.scroll}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          {picture ? <Icon of={picture} size={42} color={colors.iconPrimary} /> : null}
          {title ? (
            <AppText variant="heading" style={closable && styles.besideClose}>
              {title}
            </AppText>
          ) : null}
          {message ? <AppText id={messageId}>{message}</AppText> : null}
          <ToTop value={(y = 0) => content.current?.scrollTo({ y, animated: false })}>{children}</ToTop>
          {hasRoom ? null : row}
        </ScrollView>
        {hasRoom && row ? <View style={styles.staying}>{row}</View> : null}
      </View>
    </Overlay>
  );
}

/**
 * The scroll area takes its content's height and shrinks once the window reaches its maximum, so
 * buttons below it stay in view. The heading's margin keeps long titles clear of the cross.
 */
const styles = StyleSheet.create({
  dialog: {
    width: '100%',
    maxWidth: windowWidth,
    maxHeight: '100%',
    backgroundColor: colors.modalBackgroundPrimary,
  },
  /** Scrolling content passes below it. */
  close: {
    position: 'absolute',
    top: 8,
    right: 8,
    zIndex: 1,
    backgroundColor: colors.modalBackgroundPrimary,
  },
  besideClose: { marginRight: 35 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { padding: 20, gap: 10 },
  buttons: { gap: 10 },
  /** In low windows, the buttons scroll with the content, which would otherwise have no room. */
  staying: { paddingHorizontal: 20, paddingBottom: 20 },
});
