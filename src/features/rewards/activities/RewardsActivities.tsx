import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { usePanels } from '@/components/cards/usePanels';
import { DropDownButton } from '@/components/form/DropDownButton';
import { GrowingList } from '@/components/lists/GrowingList';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { RecordingMark } from '@/components/text/RecordingMark';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import type { CarePlanTask } from '@/services/member/carePlan';
import { NoRewards } from '../NoRewards';
import type { RewardsScreens } from '../screens';
import { useIsOlder } from '../useIsOlder';
import { type Rewards, useRewards } from '../useRewards';
import { YearInWords } from '../YearSoFar';
import { ActivityPanel } from './ActivityPanel';
import { OrderFilter } from './OrderFilter';
import { eventOf, ORDERS, orderOf, SUGGESTED } from './orders';
import { useActivities } from './useActivities';

/** All activities that earn points, and those that have already been completed. */
export default function RewardsActivities() {
  const rewards = useRewards();
  useEffect(() => sendScreenView('Rewards Activities'), []);
  return (
    <>
      <AppHeader title="rewardsActivities" />
      <Screen>
        <PageState state={rewards.init.state} onRetry={rewards.init.retry}>
          {rewards.isEligible ? <Activities total={rewards.total} /> : <NoRewards />}
        </PageState>
      </Screen>
    </>
  );
}

const event = (subSubCapability: string) => ({
  capability: 'Rewards',
  subCapability: 'My_Healthy_Activities',
  subSubCapability,
});

function Activities({ total }: Pick<Rewards, 'total'>) {
  const texts = useTexts('rewards');
  const trackPress = useTrackPress();
  const { navigate } = useModule<RewardsScreens>();
  const isOlder = useIsOlder();
  const [order, setOrder] = useKeptState('order', SUGGESTED);
  const { state, retry, available, completed } = useActivities({
    selectedCategories: null,
    selectedConditions: null,
    range: [0, 30],
    ...orderOf(order, isOlder),
  });
  const choose = (value: string) => {
    setOrder(value);
    const told = eventOf(value);
    if (told) trackPress(event(told));
  };
  const tellHistory = () =>
    trackPress(
      {
        capability: 'REWARDS',
        subCapability: 'REWARDS_ACTIVITIES',
        subSubCapability: 'REWARDS_HISTORY_NAVIGATION',
      },
      texts.historyButton,
      { link_type: 'medc button' },
    );
  const history = () => {
    if (isOlder) trackPress(event('Explore_My_Rewards'));
    else tellHistory();
    navigate('rewardsHistory');
  };
  return (
    <>
      <View>
        <AppText variant="title">{texts.actvityTitle}</AppText>
        {total.maxPoints ? (
          <RecordingMark as="masked">
            <YearInWords total={total} />
          </RecordingMark>
        ) : null}
      </View>
      {isOlder ? (
        <OrderFilter order={order} onChoose={choose} />
      ) : (
        <DropDownButton
          face="box"
          showsTitle
          title={texts.sortBy}
          entries={[
            { value: SUGGESTED, label: texts.select },
            ...ORDERS.map(({ value, text }) => ({ value, label: texts[text] })),
          ]}
          selected={order}
          onSelect={({ value }) => choose(value)}
        />
      )}
      <PageState state={state} onRetry={retry}>
        {available.length ? (
          <ActivityList key={order} tasks={available} />
        ) : (
          <PageState state="empty" title={texts.nothingToEarnTitle} message={texts.nothingToEarnText} />
        )}
        {completed.length ? (
          <>
            <SectionHeading title={texts.completedTitle} />
            <ActivityList
              key={`${order} completed`}
              areDone
              tasks={completed}
              onMore={() => trackPress(event('See_More'))}
            />
          </>
        ) : null}
      </PageState>
      <AppButton kind="link" title={texts.historyButton} onPress={history} style={styles.history} />
    </>
  );
}

interface ActivityListProps {
  tasks: readonly CarePlanTask[];
  areDone?: boolean;
  onMore?: () => void;
}

function ActivityList({ tasks, areDone, onMore }: ActivityListProps) {
  const panel = usePanels(
    tasks.map(({ taskId }) => taskId),
    { oneAtATime: true },
  );
  return (
    <GrowingList
      items={tasks}
      first={5}
      step={10}
      onMore={onMore}
      keyOf={({ taskId }, place) => taskId ?? `${place}`}
      renderRow={task => <ActivityPanel task={task} isDone={areDone} {...panel(task.taskId)} />}
    />
  );
}

const styles = StyleSheet.create({ history: { alignSelf: 'center' } });
