import Check from 'lucide-react-native/icons/check';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import type { Press } from '@/components/buttons/usePress';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { fontPoints } from '@/themes/fontUnit';

export interface CardAction {
  icon: Drawing;
  title: string;
  /** What a screen reader says, with the provider's name after it, where the title alone doesn't tell. */
  label?: string;
  /** A choice that is made: another press takes it back. */
  isChosen?: boolean;
  onPress: Press;
}

interface CardActionsProps {
  /** On whose card they stand. */
  name: string;
  actions: readonly CardAction[];
  /** Outside of a card, no line parts them from what is above. */
  isInCard?: boolean;
}

/** The room that the longest of their words needs at the usual text size. */
const WORD = 74;
/** The same for a phone number, which stands there on tablets. */
const NUMBER = 100;

/** What can be done with a provider, along the foot of their card: equally wide, whatever they say. */
export function CardActions({ name, actions, isInCard = true }: CardActionsProps) {
  const { fontScale } = useWindowDimensions();
  const roomFor = (title: string) => fontPoints(/\d/.test(title) ? NUMBER : WORD) * fontScale;
  return (
    <View style={styles.row}>
      {actions.map(({ icon, title, label = title, isChosen = false, onPress }, place) => (
        <PressableLink
          // biome-ignore lint/suspicious/noArrayIndexKey: it keeps the focus while a press changes it
          key={place}
          role="button"
          aria-label={`${label}, ${name}`}
          onPress={onPress}
          style={({ pressed }) => [
            styles.cell,
            isInCard && styles.foot,
            { flexBasis: roomFor(title) },
            place > 0 && styles.line,
            isChosen && styles.chosen,
            pressed && styles.pressed,
          ]}
        >
          <Icon of={isChosen ? Check : icon} size={20} color={colors.hyperlinkPrimary} />
          <AppText variant="smallBold" color={colors.hyperlinkPrimary} centered>
            {title}
          </AppText>
        </PressableLink>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Where the text is large, they take two lines.
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    flexGrow: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
  },
  foot: { borderTopWidth: 1, borderTopColor: colors.borderPrimary },
  line: { borderLeftWidth: 1, borderLeftColor: colors.borderPrimary },
  chosen: { backgroundColor: colors.core1Light },
  pressed: { opacity: 0.5 },
});
