import Check from 'lucide-react-native/icons/check';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { Icon } from '../text/Icon';

interface ChoiceMarkProps {
  /** Round for one of several, square for any number of them. */
  shape: 'round' | 'square';
  isChosen: boolean;
  hasError?: boolean;
}

const smallest = 24;

/** The drawn part of a radio button or check box. It grows with the text next to it. */
export function ChoiceMark({ shape, isChosen, hasError }: ChoiceMarkProps) {
  const { fontScale } = useWindowDimensions();
  const size = Math.max(smallest, fontPoints(20) * fontScale);
  const outline = { width: size, height: size, borderRadius: shape === 'round' ? size / 2 : 0 };
  return (
    <View style={[styles.mark, outline, isChosen && styles.chosen, hasError && styles.wrong]}>
      {isChosen && shape === 'square' ? <Icon of={Check} size={size * 0.75} color={colors.white} /> : null}
      {isChosen && shape === 'round' ? <View style={[styles.dot, { borderWidth: size * 0.19 }]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.neutral600,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.radioButtonColorPrimary, backgroundColor: colors.radioButtonColorPrimary },
  wrong: { borderColor: colors.formInputErrorBorderPrimary },
  // Made of border only, which remains if the member's own colours remove backgrounds.
  dot: { borderRadius: 99, borderColor: colors.white },
});
