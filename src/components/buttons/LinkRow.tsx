import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { NamedIcon } from '../text/NamedIcon';
import { useHasShortLines } from '../text/useHasShortLines';
import { PressableLink } from './PressableLink';
import type { Press } from './usePress';

interface LinkRowProps {
  /** A text, perhaps with marked words. */
  title: ReactNode;
  /** The second, quiet line. */
  note?: string;
  /** A drawing, the name of one that comes from the back end, or a picture. */
  icon?: Drawing | string | ReactElement;
  /**
   * Keeps title and note to a line each, unless the text is large: for words that come late, and must not move what is
   * below.
   */
  inLines?: boolean;
  /** Among headings. */
  bold?: boolean;
  onPress: Press;
  /** What a screen reader says instead of the title and the note. */
  label?: string;
}

/** The icons and edges of a row take a third of a phone's width from its words. */
const FEW_IN_ROW = 18;

/** A row that leads somewhere. Stands in a `RowCard`, or between lines of its own. */
export function LinkRow({ title, note, icon, inLines, bold, onPress, label }: LinkRowProps) {
  const hasFewWords = useHasShortLines(FEW_IN_ROW);
  const lines = inLines && !hasFewWords ? 1 : undefined;
  const hasShortLines = useHasShortLines();
  return (
    <PressableLink
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {hasShortLines ? null : isValidElement(icon) ? (
        icon
      ) : typeof icon === 'string' ? (
        <NamedIcon name={icon} size={20} color={colors.iconPrimary} />
      ) : icon ? (
        <Icon of={icon} size={20} color={colors.iconPrimary} />
      ) : null}
      <View style={styles.texts}>
        <AppText variant={bold ? 'bodyBold' : 'body'} numberOfLines={lines}>
          {title}
        </AppText>
        {note ? (
          <AppText variant="note" numberOfLines={lines}>
            {note}
          </AppText>
        ) : null}
      </View>
      <Icon of={ChevronRight} size={18} color={colors.iconSecondary} />
    </PressableLink>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 10 },
  texts: { flex: 1 },
  pressed: { opacity: 0.5 },
});
