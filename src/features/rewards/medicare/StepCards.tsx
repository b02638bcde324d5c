import { StyleSheet, View } from 'react-native';
import { ActionCard } from '@/components/cards/ActionCard';
import { HorizontalPager } from '@/components/cards/HorizontalPager';
import type { Drawing } from '@/themes/drawings';

interface StepCardsProps {
  icon: Drawing;
  steps: readonly { title: string; subTitle: string }[];
}

/** What counts, a card at a time. */
export const StepCards = ({ icon, steps }: StepCardsProps) => (
  <View style={styles.cards}>
    <HorizontalPager
      items={steps}
      keyOf={({ title }) => title}
      renderPage={({ title, subTitle }) => <ActionCard fillsRow icon={icon} title={title} text={subTitle} />}
    />
  </View>
);

const styles = StyleSheet.create({ cards: { marginBottom: 5 } });
