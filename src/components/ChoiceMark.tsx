/*
 * Draws the mark of a radio button or check box purely from its props; it keeps no state and
 * handles no presses.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { Icon } from './Icon';

interface ChoiceMarkProps {
  /** Round for one of several, square for any of several. */
  shape: 'round' | 'square';
  isChosen: boolean;
  hasError?: boolean;
}

/** The drawn part of a radio button or check box. */
export function ChoiceMark({ shape, isChosen, hasError }: ChoiceMarkProps) {
  // Later styles win. A chosen mark with an error keeps its fill but takes the error's border
  // colour.
  return (
    <View style={[styles.mark, styles[shape], isChosen && styles.chosen, hasError && styles.wrong]}>
      {isChosen && shape === 'square' ? <Icon of={Check} size={18} color={colors.white} /> : null}
      {isChosen && shape === 'round' ? <View style={styles.dot} /> : null}
    </View>
  );
}

/**
 * A radius of 12 is half of 24 and makes a full circle, as 4 does for the dot of 8. `square` is
 * empty but is looked up by shape.
 */
const styles = StyleSheet.create({
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.neutral600,
    backgroundColor: colors.white,
  },
  square: {},
  round: { borderRadius: 12 },
  chosen: { borderColor: colors.radioButtonColorPrimary, backgroundColor: colors.radioButtonColorPrimary },
  wrong: { borderColor: colors.formInputErrorBorderPrimary },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
});
