import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from './AppButton';

interface DualButtonsProps {
  left: AppButtonProps;
  right: AppButtonProps;
  /** The action of either button is still running. */
  busy?: boolean;
}

/** Two buttons side by side, or one below the other if their titles don't fit. */
export function DualButtons({ left, right, busy = false }: DualButtonsProps) {
  return (
    <View style={styles.row}>
      <AppButton kind="outlined" disabled={busy} {...left} style={[styles.button, left.style]} />
      <AppButton busy={busy} {...right} style={[styles.button, right.style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: { flexGrow: 1, flexBasis: 140 },
});
