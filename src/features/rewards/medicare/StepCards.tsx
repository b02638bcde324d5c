/*
 * Draws one row for each step, with the same icon on all of them, so a caller with two kinds of
 * steps renders it twice.
 */
import { StyleSheet, View } from 'react-native';
import { ItemList } from '@/components/lists/ItemList';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

interface StepCardsProps {
  icon: Drawing;
  /**
   * Titles serve as keys, so they must be unique within one list.
   */
  steps: readonly { title: string; subTitle: string }[];
}

/** Everything that earns rewards, without collapsing anything. */
export const StepCards = ({ icon, steps }: StepCardsProps) => (
  <ItemList>
    {steps.map(({ title, subTitle }) => (
      <View key={title} style={styles.step}>
        <Icon of={icon} size={20} color={colors.iconPrimary} />
        <View style={styles.texts}>
          <AppText variant="bodyBold">{title}</AppText>
          <AppText variant="note">{subTitle}</AppText>
        </View>
      </View>
    ))}
  </ItemList>
);

/**
 * The texts take the width left beside the icon, so long ones wrap there.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
});
