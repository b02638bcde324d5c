import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import type { Press } from '@/components/buttons/usePress';

export type Choice = 'submit' | 'cancel';

interface InvokeDialogButtonsProps {
  submitTitle: string;
  cancelTitle: string;
  onPressSubmit: Press;
  onPressCancel: Press;
  /** The button that was pressed last. */
  selected?: Choice;
  /** There are newer messages, so the buttons only show what was chosen. */
  hasNext?: boolean;
  /** "max" puts the buttons in one column, for long titles. */
  buttonSize?: 'max';
}

/** Two answers to a question from the assistant. */
export function InvokeDialogButtons(props: InvokeDialogButtonsProps) {
  const { submitTitle, cancelTitle, onPressSubmit, onPressCancel, selected, hasNext, buttonSize } = props;
  const faceOf = (choice: Choice) =>
    ({
      kind: selected === choice ? 'main' : 'outlined',
      disabled: hasNext,
      style: buttonSize === 'max' ? styles.wide : styles.button,
    }) as const;
  return (
    <View style={styles.row}>
      <AppButton title={submitTitle} onPress={onPressSubmit} {...faceOf('submit')} />
      <AppButton title={cancelTitle} onPress={onPressCancel} {...faceOf('cancel')} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: { minWidth: 80, maxWidth: 200, flexGrow: 1 },
  wide: { width: '100%' },
});
