import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { TaskPanel } from '@/components/cards/TaskPanel';
import { useTaskWords } from '@/components/cards/taskWords';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { Icon } from '@/components/text/Icon';
import { formatDate } from '@/format/formatDate';
import { isCompleted } from '@/member/careTasks';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CarePlanTask } from '@/services/member/carePlan';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { pointsText } from '../total';
import { useActivity } from './useActivity';

interface ActivityPanelProps {
  task: CarePlanTask;
  isOpen: boolean;
  onToggle: () => void;
  /** Stands in a card with others. */
  isRow?: boolean;
}

/** What earns points, how many and until when; open it also says how. */
export function ActivityPanel({ task, isOpen, onToggle, isRow }: ActivityPanelProps) {
  const texts = useTexts('rewards');
  const language = useLanguage();
  const { press, openLink, tellToggle, terms } = useActivity();
  const { condition } = useTaskWords(task);
  const isDone = isCompleted(task);
  const points = Number((isDone && task.title1) || task.rewards || 0);
  const lastDay = isDone ? null : formatDate(task.taskDueDate, 'dayOfYear', { language });
  const until = lastDay ? fill(texts.untilDay, { date: lastDay }) : undefined;
  return (
    <>
      <TaskPanel
        task={task}
        isRow={isRow}
        isOpen={isOpen}
        onToggle={() => {
          tellToggle(!isOpen);
          onToggle();
        }}
        note={isOpen ? undefined : until}
        aside={
          <View style={styles.aside}>
            {isDone ? <Icon of={CircleCheck} size={18} color={colors.systemPositiveDark} /> : null}
            {isDone ? (
              <AppText variant="smallBold" color={colors.systemPositiveDark}>
                {texts.completedDone}
              </AppText>
            ) : null}
            {points ? (
              <View style={styles.points}>
                <AppText
                  variant="smallBold"
                  aria-label={fill(texts.pointsSpoken, { points: pointsText(points) })}
                >
                  {fill(texts.points, { points: pointsText(points) })}
                </AppText>
              </View>
            ) : null}
          </View>
        }
        details={
          isDone ? null : (
            <View style={styles.details}>
              <View style={styles.marks}>
                {[until, condition].map(words =>
                  words ? (
                    <View key={words} style={styles.mark}>
                      <AppText variant="smallBold" color={colors.systemCautionDark}>
                        {words}
                      </AppText>
                    </View>
                  ) : null,
                )}
              </View>
              {task.incentiveValue ? (
                <BoldText>{fill(texts.worth, { amount: task.incentiveValue })}</BoldText>
              ) : null}
            </View>
          )
        }
        onPress={isDone ? undefined : () => press(task)}
        onLink={openLink}
      />
      {terms}
    </>
  );
}

const styles = StyleSheet.create({
  aside: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 0 },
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
