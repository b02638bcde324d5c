/*
 * Turns what members do in the rewards history into log entries. Most actions go through tell,
 * which fixes the capability and leaves the name of the action to vary, and some also send an
 * analytics event. Older and newer plans write the same names in different cases, so the spelling
 * here matters to whoever reads the log.
 */
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { useIsOlder } from '../useIsOlder';

/**
 * HistoryTab is derived from these keys, so a new tab starts here and also needs its component in
 * RewardsHistory.
 */
const TABS = {
  rewardsSummary: 'REWARDS_SUMMARY',
  myCompletedActivities: 'ACTIVITY_HISTORY',
  myRedeemedRewards: 'REDEEMED_REWARDS',
};
export type HistoryTab = keyof typeof TABS;

const ORDERS = { asc: 'Sort_By_Oldest_To_Newest', desc: 'Sort_By_Newest_To_Oldest' };

const countFilter = (button: string) =>
  sendEvent('Reward History Page', 'Filter Scenario', `user has clicked ${button} Button`);

/** Logs what members do in their rewards history. */
export function useHistoryEvents() {
  const trackPress = useTrackPress();
  const isOlder = useIsOlder();
  const tell = (subSubCapability: string) =>
    trackPress({ capability: 'Rewards', subCapability: 'Rewards_History', subSubCapability });
  return {
    openTab: (tab: HistoryTab) =>
      trackPress({ capability: 'REWARDS', subCapability: 'REWARDS_HISTORY', subSubCapability: TABS[tab] }),
    openFilter: () => tell('Filters'),
    // The order is logged if one was chosen, and the press on Apply in either case. 'asc' logs
    // Sort_By_Oldest_To_Newest and then Apply, while null logs Apply alone.
    filter(order?: keyof typeof ORDERS | null) {
      if (order) tell(ORDERS[order]);
      countFilter('Apply');
    },
    clearFilter() {
      tell('Filter_Clear');
      countFilter('Clear');
    },
    // The same press under two spellings, depending on the plan.
    seeBalance: () =>
      isOlder
        ? tell('Check_Your_Balance_Here')
        : trackPress({
            capability: 'REWARDS',
            subCapability: 'REWARDS_HISTORY',
            subSubCapability: 'CHECK_YOUR_BALANCE_HERE',
          }),
    redeem() {
      tell('Redeem_Now');
      sendEvent(
        'Rewards History Page',
        'rewards redemption Scenario',
        'user is navigating to rewards redemption page',
      );
    },
    keepEarning() {
      tell('Keep_Earning');
      sendEvent(
        'Rewards History Page',
        'rewards activities Scenario',
        'user is navigating to rewards activities page',
      );
    },
  };
}
