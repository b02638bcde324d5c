import { StyleSheet, View } from 'react-native';
import { TaskPanel } from '@/components/cards/TaskPanel';
import { useTaskWords } from '@/components/cards/taskWords';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { StateMark } from '@/components/text/StateMark';
import { formatDate } from '@/format/formatDate';
import { parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CarePlanTask } from '@/services/member/carePlan';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { pointsText } from '../total';
import { useActivity } from './useActivity';

interface ActivityPanelProps {
  task: CarePlanTask;
  /** Shown among the completed activities. Some tasks can be repeated, so they are in both lists. */
  isDone?: boolean;
  isOpen: boolean;
  onToggle: () => void;
  /** The activity is part of a card with others. */
  isRow?: boolean;
}

/** An activity with its points and end date. When expanded, it also explains how to do it. */
export function ActivityPanel({ task, isDone, isOpen, onToggle, isRow }: ActivityPanelProps) {
  const texts = useTexts('rewards');
  const language = useLanguage();
  const { press, openLink, tellToggle, terms } = useActivity();
  const toggle = () => {
    tellToggle(!isOpen);
    onToggle();
  };
  const panel = { task, isRow, isOpen, onToggle: toggle, onLink: openLink };
  if (isDone)
    return (
      <TaskPanel
        {...panel}
        note={task.title1 && fill(texts.earnedBy, { points: pointsText(task.title1) })}
        aside={<StateMark is="good">{texts.completedDone}</StateMark>}
      />
    );
  const date = formatDate(task.taskDueDate, 'dayOfYear', { language });
  const until = date ? fill(texts.untilDay, { date }) : undefined;
  return (
    <>
      <TaskPanel
        {...panel}
        note={isOpen ? undefined : until}
        aside={parseMoney(task.rewards) ? <Points points={pointsText(task.rewards)} /> : null}
        details={<Details task={task} until={until} />}
        onPress={() => press(task)}
      />
      {terms}
    </>
  );
}

function Points({ points }: { points: string }) {
  const texts = useTexts('rewards');
  return (
    <View style={styles.points}>
      <AppText variant="smallBold" aria-label={fill(texts.pointsSpoken, { points })}>
        {fill(texts.points, { points })}
      </AppText>
    </View>
  );
}

/** The end date, the person and the points. */
function Details({ task, until }: { task: CarePlanTask; until?: string }) {
  const texts = useTexts('rewards');
  const { condition } = useTaskWords(task);
  const marks = [until, condition].filter(Boolean);
  return (
    <View style={styles.details}>
      <View style={styles.marks}>
        {marks.map(words => (
          <View key={words} style={styles.mark}>
            <AppText variant="smallBold" color={colors.systemCautionDark}>
              {words}
            </AppText>
          </View>
        ))}
      </View>
      {task.incentiveValue ? <BoldText>{fill(texts.worth, { amount: task.incentiveValue })}</BoldText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  points: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 14, backgroundColor: colors.neutral200 },
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
  },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  mark: { paddingHorizontal: 10, paddingVertical: 3, backgroundColor: colors.systemCautionLight },
});
