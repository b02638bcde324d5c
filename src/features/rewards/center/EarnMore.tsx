import { StyleSheet, View } from 'react-native';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { usePanels } from '@/components/cards/usePanels';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { RewardsTotal } from '@/services/member/rewards';
import { fill } from '@/texts/fill';
import { ActivityPanel } from '../activities/ActivityPanel';
import type { Activities } from '../activities/useActivities';
import type { RewardsScreens } from '../screens';
import { pointsText } from '../total';

/** Only the first few activities are shown here. All of them are on a page of their own. */
const SHOWN = 3;

interface EarnMoreProps {
  total: RewardsTotal;
  activities: Activities;
}

/** The points that the member can still earn, with activities for them. */
export function EarnMore({ total: { earnedPoints, maxPoints = 0 }, activities }: EarnMoreProps) {
  const texts = useTexts('rewards');
  const { navigate } = useModule<RewardsScreens>();
  const { state, retry, available } = activities;
  const panel = usePanels(
    available.map(({ taskId }) => taskId),
    { oneAtATime: true },
  );
  const left = earnedPoints === undefined ? 0 : maxPoints - earnedPoints;
  return (
    <View style={styles.section}>
      <SectionHeading
        title={left > 0 ? fill(texts.earnMore, { points: pointsText(left) }) : texts.earnMoreUnknown}
        link={{ title: texts.seeAllActivities, onPress: () => navigate('rewardsActivities') }}
      />
      <PageState state={state} onRetry={retry}>
        <RowCard>
          {available.length ? (
            available
              .slice(0, SHOWN)
              .map(task => <ActivityPanel key={task.taskId} isRow task={task} {...panel(task.taskId)} />)
          ) : (
            <AppText variant="note">{texts.allEarned}</AppText>
          )}
        </RowCard>
      </PageState>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 15 } });
