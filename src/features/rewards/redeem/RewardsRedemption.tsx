import { useEffect } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatMoney, parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { NoRewards } from '../NoRewards';
import type { RewardsScreens } from '../screens';
import { canRedeem, hasGiftCard, isRedemptionKnown, isUnderWay, LEAST } from '../total';
import { type Rewards, useRewards } from '../useRewards';
import { CardLinks } from './CardLinks';
import { CardOffer } from './CardOffer';
import { CardOnItsWay } from './CardOnItsWay';
import { useMailingAddress } from './useMailingAddress';
import { useRedemption } from './useRedemption';
import { useRedemptionEvents } from './useRedemptionEvents';

/** Exchanges the member's rewards for a gift card. */
export default function RewardsRedemption() {
  const texts = useTexts('rewards');
  const rewards = useRewards();
  const { init, activity, isEligible, total } = rewards;
  const mail = useMailingAddress();
  const events = useRedemptionEvents();
  const { order, redeem, problem } = useRedemption({ total, address: mail.address });
  const { returnTo } = useModule<RewardsScreens>();
  useEffect(() => sendScreenView('Rewards Redemption'), []);

  const state = activity.state === 'shown' && !isRedemptionKnown(total) ? 'failed' : activity.state;
  const isKnown = init.state === 'shown' && isEligible && state === 'shown';
  const isOnItsWay = order !== undefined || isUnderWay(total);
  const hindrance = isOnItsWay ? undefined : hindranceIn(rewards);
  const isOffered = isKnown && !isOnItsWay && !hindrance;
  const hasCard = hasGiftCard(total);
  const amount = formatMoney(total.availableToRedeem);
  const goBack = () => {
    events.goBack();
    returnTo('rewardsCenter');
  };
  const press = () => {
    events.redeem(hasCard);
    return redeem();
  };
  const button = isOffered ? (
    // Disabled without an address, because nothing may be sent to one that the member hasn't seen.
    <AppButton
      title={fill(hasCard ? texts.redemReloadCard : texts.redeemNowButton, { amount })}
      disabled={!mail.address}
      onPress={press}
    />
  ) : (
    <AppButton title={texts.redemBtnBackTo} onPress={goBack} />
  );
  return (
    <>
      <AppHeader title="rewardsRedemption" />
      <Screen bottom={isKnown ? button : null}>
        <PageState state={init.state} onRetry={init.retry}>
          {isEligible ? (
            <PageState state={state} onRetry={activity.retry}>
              {isOnItsWay ? <CardOnItsWay rewards={rewards} order={order} /> : null}
              {isOffered ? <CardOffer total={total} mail={mail} problem={problem} /> : null}
              {hindrance ? (
                <AppText>{fill(texts[hindrance], { amount, least: formatMoney(LEAST) })}</AppText>
              ) : null}
              {hasCard ? <CardLinks /> : null}
            </PageState>
          ) : (
            <NoRewards />
          )}
        </PageState>
      </Screen>
    </>
  );
}

/** The reason why this member currently can't redeem anything. */
function hindranceIn({ rules, total }: Rewards) {
  if (rules.displayRedemptionLink !== 'edit') return 'redeemNotYours';
  if (rules.rewardsActivated !== 'edit') return 'redeemJoinFirst';
  if (canRedeem(total)) return undefined;
  return parseMoney(total.availableToRedeem) ? 'redeemTooLittle' : 'redeemNothing';
}
