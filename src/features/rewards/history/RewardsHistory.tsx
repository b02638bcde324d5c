/*
 * Shows the rewards history as a page with tabs, once the rewards have loaded. Two states are
 * passed in turn: the first must be shown before eligibility is judged, and the second before the
 * tabs appear. The rewards are read once at the top and handed to whichever tab is open. Below the
 * tabs, members whose plan hasn't ended are invited to earn more.
 */
import Footprints from 'lucide-react-native/icons/footprints';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import { NoRewards } from '../NoRewards';
import type { RewardsScreens } from '../screens';
import { useIsOlder } from '../useIsOlder';
import { type Rewards, useRewards } from '../useRewards';
import { CompletedActivities } from './CompletedActivities';
import { RedeemedRewards } from './RedeemedRewards';
import { Summary } from './Summary';
import { type HistoryTab, useHistoryEvents } from './useHistoryEvents';

/**
 * The keys must match HistoryTab. They also name the texts that serve as the tabs' titles.
 */
const tabs = {
  rewardsSummary: Summary,
  myCompletedActivities: CompletedActivities,
  myRedeemedRewards: RedeemedRewards,
};

/** The rewards that the member has earned, and how they were used. */
export default function RewardsHistory() {
  const texts = useTexts('rewards');
  const rewards = useRewards();
  // Eligibility is read after init is shown, so that NoRewards doesn't appear while loading or
  // after a failure. Each state has its own retry, which repeats just the part that failed.
  const { init, activity, isEligible } = rewards;
  // The empty list makes this one screen view per visit, not one per render.
  useEffect(() => sendScreenView('Rewards History'), []);
  return (
    <>
      <AppHeader text={texts.historyTitle} />
      <Screen>
        <PageState state={init.state} onRetry={init.retry}>
          {isEligible ? (
            <PageState state={activity.state} onRetry={activity.retry}>
              <History rewards={rewards} />
            </PageState>
          ) : (
            <NoRewards />
          )}
        </PageState>
      </Screen>
    </>
  );
}

/**
 * A component of its own, so its hooks start to run when both states have been passed.
 */
function History({ rewards }: { rewards: Rewards }) {
  const texts = useTexts('rewards');
  const events = useHistoryEvents();
  const { navigate } = useModule<RewardsScreens>();
  const isOlder = useIsOlder();
  const [tab, setTab] = useKeptState<HistoryTab>('tab', 'rewardsSummary');
  const hasEnded = useSelector(hasPlanEnded);
  // In newer plans, both isDependent and isIU65 must be set to hide the tab of redeemed rewards.
  // In older plans it is there for everybody.
  const { isDependent, isIU65, isGroup } = rewards.flags;
  // Dependents have no gift card of their own.
  const hasCard = isOlder || !(isDependent && isIU65);
  const keys: HistoryTab[] = [
    'rewardsSummary',
    'myCompletedActivities',
    ...(hasCard ? (['myRedeemedRewards'] as const) : []),
  ];
  // The name needs its capital, as JSX would take a lower-case one for a built-in element. Another
  // tab is another component, so switching unmounts the one before.
  const Shown = tabs[tab];
  return (
    <>
      <AppText variant="title">{texts.healthyTitle}</AppText>
      <AppText variant="note">{isGroup ? texts.healthyGrpdescription : texts.healthydescription}</AppText>
      <Tabs
        items={keys.map(key => ({ key, title: texts[key] }))}
        selected={tab}
        onSelect={key => {
          if (!isOlder) events.openTab(key);
          setTab(key);
        }}
      />
      <Shown rewards={rewards} />
      {hasEnded ? null : (
        <ActionCard
          icon={Footprints}
          title={texts.earnMorePoints}
          text={texts.earnMorePointsDesc}
          links={[
            {
              title: texts.keepEarningButton,
              onPress: () => {
                events.keepEarning();
                navigate('rewardsActivities');
              },
            },
          ]}
        />
      )}
    </>
  );
}
