import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from './AppButton';

interface DualButtonsProps {
  left: AppButtonProps;
  right: AppButtonProps;
  /** The work that either button started still runs. */
  busy?: boolean;
}

/** Two buttons side by side, or one under the other when their titles need the room. */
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
