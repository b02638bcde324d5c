/*
 * Lists the tasks for new members, both on the home and inside the prompt; `leavePrompt` tells the
 * two places apart. A task that is done is a plain ticked row, an open one a panel with a text and
 * a button. The button looks up the task's target, closes the prompt if there is one, and goes to
 * the page. The list starts short and can be expanded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { StateMark } from '@/components/text/StateMark';
import { getDashboardPageItems, useRecordStep } from '@/features/onboarding/parts';
import { getOnboardingTasks, getSurveyTarget, type ShownTask } from '@/features/onboarding/selectors';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';
import type { OnboardingTask } from '@/texts/onboarding/tasks';
import { colors } from '@/themes/colors';
import { targetsOf } from './tasks';

/**
 * With three tasks or fewer, all are shown and there is no button to expand the list. With five,
 * three are shown until the member asks for the rest.
 */
const FIRST_TASKS = 3;

interface TaskListProps {
  /** Closes the prompt that contains the list. Needed before a task can open. */
  leavePrompt?: () => void;
}

/** The tasks for new members, with the completed ones ticked. */
export function TaskList({ leavePrompt }: TaskListProps) {
  const texts = useTexts('unBoxYourPlan');
  const tasks = useSelector(getOnboardingTasks);
  const survey = useSelector(getSurveyTarget);
  const targets = targetsOf(survey);
  const record = useRecordStep(getDashboardPageItems, { isAtHome: true });
  const goToPage = useGoToPage();
  const [areAllShown, showAll] = useState(false);
  /** In the prompt, the button of the next task is the main one. */
  const next = leavePrompt && tasks.find(({ isDone }) => !isDone);

  // Only the health survey has a second text, used for every survey target but 'Questionary'.
  const textOf = (name: OnboardingTask) =>
    name === 'HEALTH_SURVEY' && survey !== 'Questionary' ? texts.HEALTH_SURVEY_textM : texts[`${name}_text`];
  const open = ({ name }: ShownTask) => {
    // The prefix belongs to the logged event and not to the target, so it is taken out before the
    // rest is spread into the press.
    const { prefix, ...target } = targets[name];
    leavePrompt?.();
    goToPage({
      on: 'onboarding',
      ...target,
      type: leavePrompt && 'prompt',
      event: { label: texts[`${name}_button`], prefix },
    });
  };
  const toggle = () => {
    // `areAllShown` still has its value from before the press: true means that the list is about
    // to shrink.
    record(areAllShown ? 'SHOW_LESS' : 'SHOW_MORE');
    showAll(!areAllShown);
  };
  // On the home `next` is undefined, so no panel starts open and each button is a small link. In
  // the prompt, if the first of three tasks is done, the second starts open with the main button.
  // When the next task is beyond the first three, it appears only once the list is expanded.
  return (
    <>
      <RowCard>
        {tasks.slice(0, areAllShown ? undefined : FIRST_TASKS).map(task =>
          task.isDone ? (
            <DoneTask key={task.name} title={texts[`${task.name}_title`]} />
          ) : (
            <CollapsiblePanel key={task.name} title={texts[`${task.name}_title`]} startsOpen={task === next}>
              <AppText variant="note">{textOf(task.name)}</AppText>
              <AppButton
                kind={task === next ? 'main' : 'smallLink'}
                title={texts[`${task.name}_button`]}
                onPress={() => open(task)}
                style={task !== next && styles.button}
              />
            </CollapsiblePanel>
          ),
        )}
      </RowCard>
      {tasks.length > FIRST_TASKS ? (
        <AppButton
          kind="smallLink"
          title={areAllShown ? texts.showLess : texts.showMore}
          onPress={toggle}
          style={styles.button}
        />
      ) : null}
    </>
  );
}

/**
 * Has neither panel nor button, so a completed task can't be opened from the list.
 */
function DoneTask({ title }: { title: string }) {
  const { done } = useTexts('unBoxYourPlan');
  return (
    <View style={styles.done}>
      <AppText color={colors.labelSecondary} style={styles.title}>
        {title}
      </AppText>
      <StateMark is="good">{done}</StateMark>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginVertical: -10 },
  done: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 52, paddingVertical: 10 },
  title: { flex: 1 },
});
