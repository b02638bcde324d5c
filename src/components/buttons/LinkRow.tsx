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
  /** Text, which may contain marked words. */
  title: ReactNode;
  /** A second, less prominent line. */
  note?: string;
  /** An icon, the name of one from the back end, or a picture. */
  icon?: Drawing | string | ReactElement;
  /**
   * Keeps title and note to one line each, unless the text is large: for words that load late and mustn't
   * move what is below.
   */
  inLines?: boolean;
  /** Makes the title bold, for a row among headings. */
  bold?: boolean;
  onPress: Press;
  /** What a screen reader says instead of the title and the note. */
  label?: string;
}

/** A row's icon and padding take a third of a phone's width. */
const FEW_IN_ROW = 18;

/** A row that leads somewhere. Use it in a `RowCard`, or between lines of its own. */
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
