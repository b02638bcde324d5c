/*
 * Draws bubbles in a centred, padded box while something loads, with an optional caption. The
 * wording is the caller's label or the general loading text. Depending on whether the caption
 * shows, either the visible text or the box around the bubbles has the status role, never both.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { Bubbles } from '../buttons/Bubbles';
import { AppText } from '../text/AppText';

interface AnimateLoaderProps {
  size?: number;
  color?: string;
  label?: string;
  showLabel?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A section is loading. If the shape of the page is known, use `PageState` instead. */
export function AnimateLoader(props: AnimateLoaderProps) {
  const { size = 32, color = colors.loadingSpinner1, showLabel = false, style } = props;
  const { loading } = useTexts('general');
  // Only a missing label falls back to the general text, since `??` keeps an empty string.
  const label = props.label ?? loading;
  return (
    <View style={[styles.box, style]} role={showLabel ? undefined : 'status'}>
      <Bubbles size={size} color={color} label={showLabel ? '' : label} />
      {showLabel ? (
        <AppText variant="note" role="status">
          {label}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', padding: 20, gap: 10 },
});
