/*
 * Lays out an alert's title, message and buttons in an overlay. Whether a button is pressed or the
 * overlay dismissed, `onClose` runs before the alert's own handler.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTexts } from '@/session/texts';
import { colors } from '@/themes/colors';
import { AppButton } from './AppButton';
import { AppText } from './AppText';
import { Overlay } from './Overlay';
import type { Alert } from './showAlert';

interface DialogProps extends Alert {
  /** The question is answered, or was dismissed. */
  onClose: () => void;
}

/** A question or a message with buttons. `showAlert` draws it from anywhere. */
export function Dialog({ title, message, buttons, dismissable = true, onDismiss, onClose }: DialogProps) {
  const { ok } = useTexts('general');
  // An alert that is not dismissable ignores the attempt, so it stays until a button is pressed.
  const dismiss = () => {
    if (!dismissable) return;
    onClose();
    onDismiss?.();
  };
  // Without `buttons` there is a single one with the general "ok" text; an empty array gives none.
  // Titles serve as React keys, so they must differ within a dialog.
  return (
    <Overlay label={title ?? message} onDismiss={dismiss}>
      <View style={styles.dialog}>
        <ScrollView style={styles.texts} contentContainerStyle={styles.inset}>
          {title ? <AppText variant="heading">{title}</AppText> : null}
          {message ? <AppText>{message}</AppText> : null}
        </ScrollView>
        <View style={styles.buttons}>
          {(buttons ?? [{ title: ok }]).map(({ title: name, onPress, cancels }) => (
            <AppButton
              key={name}
              title={name}
              kind={cancels ? 'outlined' : 'main'}
              onPress={() => {
                // Closing comes first, so the dialog is dismissed even if the handler throws.
                onClose();
                onPress?.();
              }}
            />
          ))}
        </View>
      </View>
    </Overlay>
  );
}

/**
 * `flexGrow: 0` stops a short text from stretching the scroll area.
 */
const styles = StyleSheet.create({
  dialog: { width: '100%', maxWidth: 400, maxHeight: '100%', backgroundColor: colors.modalBackgroundPrimary },
  texts: { flexGrow: 0 },
  inset: { padding: 20, paddingBottom: 10, gap: 8 },
  buttons: { padding: 20, paddingTop: 10, gap: 10 },
});
