import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import type { Press } from '@/components/buttons/usePress';

export type Choice = 'submit' | 'cancel';

interface InvokeDialogButtonsProps {
  submitTitle: string;
  cancelTitle: string;
  onPressSubmit: Press;
  onPressCancel: Press;
  /** The one that was pressed last. */
  selected?: Choice;
  /** The conversation has gone on: they only show what was chosen. */
  hasNext?: boolean;
  /** "max": one under the other, for long titles. */
  buttonSize?: 'max';
}

/** Two ways on from something that the assistant has asked. */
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
