import { AppButton } from '@/components/buttons/AppButton';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { formatMoney, parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { RewardsTexts } from '@/texts/rewards';
import { RewardsTable } from '../RewardsTable';
import { type Sum, Sums } from '../Sums';
import type { RewardsScreens } from '../screens';
import { amountUnderWay, pointsText } from '../total';
import { useEarnedRows } from '../useEarnedRows';
import { useIsOlder } from '../useIsOlder';
import type { Rewards } from '../useRewards';

/** Only the latest rewards are shown here. All of them are on a page of their own. */
const SHOWN = 3;

/** How the rewards were used. In group plans, the employer pays the premium, so that amount is left out. */
function sumsOf({ earned, total, flags }: Rewards, texts: RewardsTexts): Sum[] {
  const { isGroup, isDependent } = flags;
  if (isDependent && !isGroup) return [];
  const yearly = (key: string, title: string) =>
    (earned?.rewardsSummary ?? []).filter(sum => sum.key === key).map(({ YTD }) => ({ title, value: YTD }));
  return [
    { title: texts.dollarsEarnedText, value: total.earnedAmt },
    ...yearly('ATGC', texts.appliedtoGiftCard),
    { title: texts.onItsWay, value: formatMoney(amountUnderWay(total)) },
    ...(isGroup ? [] : yearly('ATP', texts.appliedtoPremium)),
  ];
}

/** In older plans, only amounts above zero are shown. */
const olderSumsOf = ({ total }: Rewards, texts: RewardsTexts): Sum[] =>
  [
    { title: texts.pointsEarnedText, value: pointsText(total.earnedPoints) },
    { title: texts.dollarsEarnedText, value: total.earnedAmt },
    { title: texts.redeemedAmountText, value: total.redeemedAmount },
  ].filter(({ value }) => parseMoney(value));

/** What the member has earned this year, with the latest rewards. */
export function SoFar({ rewards }: { rewards: Rewards }) {
  const texts = useTexts('rewards');
  const trackPress = useTrackPress();
  const { navigate } = useModule<RewardsScreens>();
  const isOlder = useIsOlder();
  const table = useEarnedRows(rewards.earned?.rewardsActivity?.slice(0, SHOWN));
  if (rewards.activity.state !== 'shown') return null;

  const viewAll = () => {
    trackPress({
      capability: 'Rewards',
      subCapability: 'Rewards_Center',
      subSubCapability: 'Rewards_History_View_All',
    });
    sendEvent(
      'Rewards Center Page',
      'rewards history Scenario',
      'user has clicked view all rewards history  button',
    );
    navigate('rewardsHistory');
  };
  return (
    <>
      <SectionHeading title={texts.rewardsActivityTitle} />
      <Sums sums={isOlder ? olderSumsOf(rewards, texts) : sumsOf(rewards, texts)} />
      <RewardsTable recording="leftOut" {...table} />
      {table.rows.length ? <AppButton kind="link" title={texts.viewAllText} onPress={viewAll} /> : null}
    </>
  );
}
