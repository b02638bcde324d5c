/*
 * Shows the year's sums above a short table of the latest activities. The sums follow the order of
 * the plan's summary, whose entries are matched to titles by key, and the amount on its way is
 * added at the end. Older plans differ in which entry carries the earned dollars.
 */
import { SectionHeading } from '@/components/cards/SectionHeading';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { RewardsTexts } from '@/texts/rewards';
import { RewardsTable } from '../RewardsTable';
import { type Sum, Sums } from '../Sums';
import { amountUnderWay, pointsText } from '../total';
import { useEarnedRows } from '../useEarnedRows';
import { useIsOlder } from '../useIsOlder';
import type { Rewards } from '../useRewards';

/** Only the latest rewards are shown here. All of them are on the next tab. */
const SHOWN = 5;

/** What was earned this year, and how it was used. Dependents don't see the family's amounts. */
function sumsOf({ earned, total, flags }: Rewards, texts: RewardsTexts, isOlder: boolean): Sum[] {
  // Both flags are needed. A dependent without isIU65 still sees the sums.
  if (flags.isDependent && flags.isIU65) return [];
  const inPoints = total.earnedPoints ? pointsText(total.earnedPoints) : undefined;
  const sums = (earned?.rewardsSummary ?? []).map(({ key, YTD, erbRewardsSummary }) => {
    // Keys are compared in lower case, so 'ATGC' and 'atgc' both match.
    switch (key?.toLowerCase()) {
      case 'erb':
        // Older plans show dollars for this entry and newer ones show points. In newer plans the
        // dollars come from the 'erbrewardssummary' entry, which holds them in a field other than
        // YTD.
        return isOlder
          ? { title: texts.dollarsEarnedText, value: formatMoney(total.earnedAmt) }
          : { title: texts.totalEarned, value: inPoints };
      case 'atgc':
        return { title: texts.appliedtoGiftCard, value: YTD };
      case 'atp':
        return { title: texts.appliedtoPremium, value: YTD };
      case 'reb':
        return { title: texts.remainingBalance, value: YTD };
      case 'erbrewardssummary':
        return { title: texts.dollarsEarnedText, value: isOlder ? undefined : erbRewardsSummary };
      // An unknown or missing key gives an untitled sum without a value, rather than an error.
      default:
        return { title: '' };
    }
  });
  return [...sums, { title: texts.onItsWay, value: formatMoney(amountUnderWay(total)) }];
}

/** The year's main figures and the latest activities. */
export function Summary({ rewards }: { rewards: Rewards }) {
  const texts = useTexts('rewards');
  const isOlder = useIsOlder();
  // The hook runs before anything is known to have been earned, so its argument may be undefined.
  const table = useEarnedRows(rewards.earned?.rewardsActivity?.slice(0, SHOWN));
  return (
    <>
      <Sums sums={sumsOf(rewards, texts, isOlder)} />
      <SectionHeading title={texts.completedActivityHeader} />
      <RewardsTable {...table} />
    </>
  );
}
