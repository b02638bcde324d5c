/*
 * Lists the redeemed rewards, latest first, and offers what can be done with the money. The rows
 * come from the rewards that the parent has already loaded, so nothing is requested for them here.
 * The buttons depend on the total and the member's rights: one leads to the redemption page, the
 * other opens the card keeper, and both log the press first.
 */
import Gift from 'lucide-react-native/icons/gift';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import type { RewardsScreens } from '../screens';
import { canRedeem, hasGiftCard } from '../total';
import { useCardKeeper } from '../useCardKeeper';
import { useIsOlder } from '../useIsOlder';
import type { Rewards } from '../useRewards';
import { PagedTable } from './PagedTable';
import { maySee } from './rights';
import { useHistoryEvents } from './useHistoryEvents';

/**
 * Puts year, month and day in an order in which comparing text also compares time. '12/05/2026'
 * becomes '2026-12-05' and sorts before '2027-03-05', although '12' is greater than '03'. A
 * missing date becomes '' and ends up last.
 */
const dayOf = ({ activityDate }: { activityDate?: string }) => formatDate(activityDate, 'yyyy-MM-dd') ?? '';

/** The amounts sent to the gift card, latest first. */
export function RedeemedRewards({ rewards: { earned, total, rules, flags } }: { rewards: Rewards }) {
  const texts = useTexts('rewards');
  const language = useLanguage();
  const events = useHistoryEvents();
  const openKeeper = useCardKeeper({ asks: true });
  const { navigate } = useModule<RewardsScreens>();
  const isOlder = useIsOlder();
  // The right to view is not enough here, unlike for the heading, which maySee also grants to
  // 'view'.
  const mayRedeem = isOlder && rules.displayRedemptionLink === 'edit' && canRedeem(total);
  // Sorting works in place, so it is done on a copy to leave the loaded rewards as they are. The
  // swapped arguments put later days first.
  const redeemed = [...(earned?.redeemedRewards ?? [])].sort((one, other) =>
    dayOf(other).localeCompare(dayOf(one)),
  );
  return (
    <>
      {maySee(rules.displayUsageSummary) ? (
        <>
          <AppText variant="heading">{texts.redeemptionHistoryTitle}</AppText>
          <AppText variant="note">
            {flags.isGroup ? texts.rewardsRedeemedSubHeaderGrp : texts.rewardsRedeemedSubHeader}
          </AppText>
        </>
      ) : null}
      <PagedTable
        columns={[texts.redeemMethod, texts.redeemDate, texts.redeemAmount]}
        rows={redeemed.map(({ method = '', date = '', amountRedeemed = '' }) => ({
          icon: Gift,
          cells: [method, formatDate(date, 'medium', { language }) ?? date, amountRedeemed],
        }))}
        empty={texts.nothingRedeemed}
      />
      {mayRedeem ? (
        <AppButton
          title={hasGiftCard(total) ? texts.reloadButton : texts.redeemButton}
          onPress={() => {
            events.redeem();
            navigate('rewardsRedemption');
          }}
        />
      ) : null}
      {hasGiftCard(total) ? (
        <AppButton
          kind="link"
          title={texts.checkBalance}
          onPress={() => {
            events.seeBalance();
            openKeeper();
          }}
        />
      ) : null}
    </>
  );
}
