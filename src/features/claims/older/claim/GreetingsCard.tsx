/*
 * Draws a smile between two smaller sparkles, with an optional line of text below them.
 */
import Smile from 'lucide-react-native/icons/smile';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';

/** A card with good news. */
export function GreetingsCard({ data }: { data?: string }) {
  // Without a text the icons stand alone. The text element is left out and not drawn empty,
  // because the card's `gap` would still put 5 points of space above an empty one.
  return (
    <View style={styles.card}>
      <View style={styles.icons}>
        <Icon of={Sparkles} size={18} color={colors.systemPositiveDark} />
        <Icon of={Smile} size={26} color={colors.systemPositiveDark} />
        <Icon of={Sparkles} size={18} color={colors.systemPositiveDark} />
      </View>
      {data ? (
        <AppText variant="bodyBold" centered>
          {data}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 5, paddingVertical: 5 },
  icons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
