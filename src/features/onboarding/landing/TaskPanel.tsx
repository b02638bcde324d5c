/*
 * Draws a task in one of two forms: a collapsible panel with a start button while it is open, or a
 * plain row with a mark once it is completed. Neither keeps state; the parent decides which form
 * to use, which panel is open and which task is next.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { StateMark } from '@/components/text/StateMark';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

interface TaskPanelProps {
  icon: Drawing;
  title: string;
  /** The duration and the topic. */
  note: string;
  text: string;
  button: string;
  onPress: () => void;
  /** Only the next task has the main button. */
  isNext: boolean;
  isOpen: boolean;
  onToggle: () => void;
}

/** One of the tasks. It expands to a description and a button to start. */
export function TaskPanel({ text, button, onPress, isNext, ...panel }: TaskPanelProps) {
  // `isNext` changes only the kind of button. Whatever isn't taken out by name here goes on to
  // CollapsiblePanel, including any prop added to TaskPanelProps later.
  return (
    <Card style={styles.card}>
      <CollapsiblePanel {...panel}>
        <View style={styles.band}>
          <AppText>{text}</AppText>
        </View>
        <AppButton kind={isNext ? 'main' : 'outlined'} title={button} onPress={onPress} />
      </CollapsiblePanel>
    </Card>
  );
}

/** A completed task. */
export function DonePanel({ icon, title }: Pick<TaskPanelProps, 'icon' | 'title'>) {
  const { done } = useTexts('unBoxYourPlan');
  return (
    <Card style={[styles.card, styles.done]}>
      <Icon of={icon} size={20} color={colors.iconSecondary} />
      <AppText color={colors.labelSecondary} style={styles.title}>
        {title}
      </AppText>
      <StateMark is="good">{done}</StateMark>
    </Card>
  );
}

/**
 * In `band`, the side margins of -15 and the padding of 15 cancel out: the background reaches 15
 * further on both sides, while the text keeps its place.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  /** As wide as the card. */
  band: { marginHorizontal: -15, marginBottom: 5, padding: 15, backgroundColor: colors.core1Light },
  done: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 62, paddingVertical: 10 },
  title: { flex: 1 },
});
