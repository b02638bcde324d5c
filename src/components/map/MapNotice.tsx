/*
 * Draws a notice with an icon, a text and a button for trying again. It keeps no state: pressing
 * the button only calls `onRetry`, and the parent decides when the map returns.
 */
import MapIcon from 'lucide-react-native/icons/map';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { AppButton } from '../buttons/AppButton';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { useMapWords } from './useMapWords';

/** Shown instead of the map. */
export function MapNotice({ onRetry }: { onRetry: () => void }) {
  const words = useMapWords();
  // This label comes from the general texts, not from the map's own words.
  const { tryAgain } = useTexts('general');
  return (
    <View style={styles.notice}>
      <Icon of={MapIcon} size={32} color={colors.core3Medium} />
      <AppText variant="note" centered role="status">
        {words.unavailable}
      </AppText>
      <AppButton kind="smallLink" title={tryAgain} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 5, paddingHorizontal: 20 },
});
