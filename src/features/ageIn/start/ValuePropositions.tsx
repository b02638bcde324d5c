/*
 * Lists the editors' benefit cards, each with an icon chosen by its position. In portrait the icon
 * stands beside the text and the cards are stacked; in landscape the cards share the width and the
 * icon stands above the text.
 */
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Scale from 'lucide-react-native/icons/scale';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';
import type { AgeInContentCard } from '../blocks/dataMapper';
import { useIsLandscape } from '../useIsLandscape';

const ICONS = [Stethoscope, Scale, CalendarCheck];

/** The benefits of the planning center, in one column or, if there's room, in several. */
export function ValuePropositions({ cards }: { cards: readonly AgeInContentCard[] }) {
  const isLandscape = useIsLandscape();
  return (
    <View style={[styles.all, isLandscape && styles.row]}>
      {cards.map(({ visible, headerTitle, content }, place) => {
        // The index counts hidden cards too, so hiding the second leaves CalendarCheck with the
        // third. A fourth card has no icon and shows its text alone.
        const icon = ICONS[place];
        return visible === false ? null : (
          <View key={headerTitle} style={[styles.one, isLandscape ? styles.column : styles.line]}>
            {icon ? <Icon of={icon} size={26} color={colors.iconPrimary} /> : null}
            <View style={!isLandscape && styles.words}>
              {headerTitle ? <AppText variant="bodyBold">{headerTitle}</AppText> : null}
              {content ? <AppText variant="note">{content}</AppText> : null}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * In a line, words takes the width left by the icon, so that long text wraps. In landscape, column
 * gives each card an equal share instead.
 */
const styles = StyleSheet.create({
  all: { gap: 15, paddingVertical: 10 },
  row: { flexDirection: 'row', gap: 25 },
  one: { gap: 15 },
  line: { flexDirection: 'row' },
  column: { flex: 1, gap: 8 },
  words: { flex: 1 },
});
