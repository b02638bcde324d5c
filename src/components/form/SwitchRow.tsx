import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { usePress } from '../buttons/usePress';
import { AppText } from '../text/AppText';

interface SwitchRowProps {
  title: string;
  note?: string;
  /** Next to the switch: its current value in words. */
  value?: string;
  /** Makes the title bold, for a row among headings. */
  bold?: boolean;
  isOn: boolean;
  /** If it returns a promise, the switch is disabled until that has settled. */
  onChange: (isOn: boolean) => unknown;
  /** Also for a delegate who may not change anything. */
  disabled?: boolean;
}

/** A setting that takes effect at once, without a button to save it. */
export function SwitchRow({ title, note, value, bold, isOn, onChange, disabled }: SwitchRowProps) {
  const { pressOnce, isBusy } = usePress(() => onChange(!isOn));
  return (
    <Pressable
      role="switch"
      aria-checked={isOn}
      aria-busy={isBusy}
      disabled={disabled}
      onPress={pressOnce}
      style={[styles.switch, (disabled || isBusy) && styles.faded]}
    >
      <View style={styles.row}>
        <AppText variant={bold ? 'bodyBold' : 'body'} style={styles.title}>
          {title}
        </AppText>
        {value ? <AppText variant="small">{value}</AppText> : null}
        <View style={[styles.track, isOn && styles.on]}>
          <View style={styles.thumb} />
        </View>
      </View>
      {note ? <AppText variant="note">{note}</AppText> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  switch: { justifyContent: 'center', gap: 4, minHeight: 52, paddingVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  title: { flex: 1 },
  // A border remains if the member's own colours remove backgrounds.
  track: {
    width: 46,
    alignItems: 'flex-start',
    padding: 2,
    borderWidth: 1,
    borderColor: colors.transparent,
    borderRadius: 14,
    backgroundColor: colors.neutral600,
  },
  on: { alignItems: 'flex-end', backgroundColor: colors.core3Standard },
  thumb: { borderWidth: 11, borderRadius: 11, borderColor: colors.white },
  faded: { opacity: 0.5 },
});
