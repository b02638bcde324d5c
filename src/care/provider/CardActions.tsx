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
  /** The screen reader's label, for titles that are unclear without it. The provider's name is added. */
  label?: string;
  /** The action is a selection that is on. Another press turns it off. */
  isChosen?: boolean;
  onPress: Press;
}

interface CardActionsProps {
  /** The provider's name. */
  name: string;
  actions: readonly CardAction[];
  /** Outside a card, there is no line above the actions. */
  isInCard?: boolean;
}

/** The width of the longest word at the default text size. */
const WORD = 74;
/** The same for phone numbers, which tablets show. */
const NUMBER = 100;

/** What members can do with a provider, at the bottom of the card. The last one is the main one. */
export function CardActions({ name, actions, isInCard = true }: CardActionsProps) {
  const { fontScale } = useWindowDimensions();
  const roomFor = (title: string) => fontPoints(/\d/.test(title) ? NUMBER : WORD) * fontScale;
  return (
    <View style={styles.row}>
      {actions.map(({ icon, title, label = title, isChosen = false, onPress }, place) => {
        const isStrong = place === actions.length - 1 || isChosen;
        const color = isStrong ? colors.hyperlinkPrimary : colors.labelSecondary;
        return (
          <PressableLink
            // biome-ignore lint/suspicious/noArrayIndexKey: keeps the focus when a press changes the action
            key={place}
            role="button"
            aria-label={`${label}, ${name}`}
            onPress={onPress}
            style={({ pressed }) => [
              styles.cell,
              isInCard && styles.foot,
              { flexBasis: roomFor(title) },
              isChosen && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <Icon of={isChosen ? Check : icon} size={20} color={color} />
            <AppText variant={isStrong ? 'smallBold' : 'small'} color={color} centered>
              {title}
            </AppText>
          </PressableLink>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // With large text, they wrap to two lines.
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    flexGrow: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
  },
  foot: { borderTopWidth: 1, borderTopColor: colors.borderPrimary },
  chosen: { backgroundColor: colors.core1Light },
  pressed: { opacity: 0.5 },
});
