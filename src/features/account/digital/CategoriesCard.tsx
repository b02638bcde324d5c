/*
 * Draws one pressable card: an icon on the left, then a column with the header, an optional note
 * and an optional warning line. It holds no state and decides nothing about the category; the
 * caller supplies finished texts and the action for a press. An absent or empty note or warning
 * renders no text element at all, so it leaves no blank line in the column.
 */
import { StyleSheet, View } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import { AppText } from '@/components/text/AppText';
import { NamedIcon } from '@/components/text/NamedIcon';
import { colors } from '@/themes/colors';

interface CategoriesCardProps {
  header: string;
  /** What can be changed in this category. */
  headerDesc?: string;
  /** Something that needs the member's attention. */
  subHeader?: string;
  icon?: string;
  onPress: () => void;
}

/** A category of the account as a card. */
export function CategoriesCard({ header, headerDesc, subHeader, icon = '', onPress }: CategoriesCardProps) {
  return (
    <PressableLink onPress={onPress} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <NamedIcon name={icon} size={20} color={colors.iconPrimary} />
      <View style={styles.texts}>
        <AppText variant="bodyBold">{header}</AppText>
        {headerDesc ? <AppText variant="note">{headerDesc}</AppText> : null}
        {subHeader ? (
          <AppText variant="smallBold" color={colors.cautionText}>
            {subHeader}
          </AppText>
        ) : null}
      </View>
    </PressableLink>
  );
}

/**
 * The text column flexes into the width that the icon and the gap leave, so long notes wrap inside
 * the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 15,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  texts: { flex: 1, gap: 2 },
  pressed: { opacity: 0.5 },
});
