/*
 * Shows the home's section for new members: a heading, then either the task list with its prompt
 * or a notice that there are no tasks yet.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { useTexts } from '@/member/texts';
import { hasOpenTasks } from '../partContents';
import { OnboardingPrompt } from './OnboardingPrompt';
import { TaskList } from './TaskList';
import { UBYPUnavailable } from './UBYPUnavailable';

/** The first tasks for new members. */
export function Onboarding() {
  const { heading } = useTexts('unBoxYourPlan');
  // The prompt is mounted only along with open tasks, so it can't appear over the notice.
  const hasTasks = useSelector(hasOpenTasks);
  return (
    <View style={styles.section}>
      <SectionHeading title={heading} />
      {hasTasks ? (
        <>
          <TaskList />
          <OnboardingPrompt />
        </>
      ) : (
        <UBYPUnavailable />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 10 } });
