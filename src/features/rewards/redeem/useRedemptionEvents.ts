import { parseMoney } from '@/format/money';
import { useExperience } from '@/member/useExperience';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import type { RewardsTotal } from '@/services/member/rewards';
import { useIsOlder } from '../useIsOlder';

const count = (name: string) => sendEvent('link_click', { cta_name: name, cta_type: name });

/** Logs the steps of redeeming rewards. Older plans have fewer events, with different names. */
export function useRedemptionEvents() {
  const trackPress = useTrackPress();
  const { sendExperience } = useExperience('Rewards');
  const isOlder = useIsOlder();
  const tell = (subCapability: string, subSubCapability: string) =>
    trackPress({ capability: 'Rewards', subCapability, subSubCapability });
  return {
    isOlder,
    redeem(isReload: boolean) {
      if (isOlder) return;
      if (isReload) tell('RELOAD_REWARDS', 'RELOAD_MY_CARD');
      else tell('REDEEM_REWARDS', 'REDEEM_NOW');
      count('Total $$ Amount Redeemed');
    },
    redeemed({ availableToRedeem, availablePoints }: RewardsTotal) {
      if (isOlder) return;
      const dollars = parseMoney(availableToRedeem);
      const points = parseMoney(availablePoints);
      sendExperience({
        eventType: 'rewards_redeemed',
        name: 'rewards_center',
        type: 'other',
        region: 'rewards',
        rewards: {
          dollarsRedemptionAmount: dollars,
          dollarsAvailable: dollars,
          pointsRedemptionAmount: points,
          pointsAvailable: points,
          redemptionType: 'Card',
        },
      });
    },
    goBack: () =>
      isOlder
        ? tell('Redeem_My_Rewards', 'Back_to_Rewards_Center')
        : tell('REDEEM_REWARDS', 'BACK_TO_REWARDS_CENTER'),
    seeBalance: () =>
      isOlder
        ? tell('Redeem_My_Rewards', 'Check_My_Card_Balance')
        : tell('RELOAD_REWARDS', 'CHECK_MY_CARD_BALANCE'),
    loseCard() {
      if (isOlder) return tell('Redeem_My_Rewards', 'Lost_Your_Card');
      tell('RELOAD_REWARDS', 'LOST_YOUR_CARD');
      count('Total unique clicks on Lost Your Card');
    },
    changeAddress() {
      if (!isOlder) tell('REDEEM_REWARDS', 'CHANGE_ADDRESS');
      sendEvent('modal_view', {
        modal_name: 'rewards change address',
        modal_location: 'rewards redemption',
      });
    },
  };
}
