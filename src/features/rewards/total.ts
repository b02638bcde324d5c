import { formatMoney, parseMoney } from '@/format/money';
import type { RewardsActivity, RewardsTotal } from '@/services/member/rewards';

const UNDER_WAY = 'in-progress';

/** What the member has. In older plans only a redemption that is under way stands in the way of the next. */
export function totalIn(earned: RewardsActivity | undefined, layout: string): RewardsTotal {
  const total = earned?.rewardsTotal ?? {};
  const isFree = layout === 'newrewards' && total.redemptionStatus !== UNDER_WAY;
  return isFree ? { ...total, redemptionStatus: 'available' } : total;
}

/** Less than this, in dollars, doesn't go to a gift card. */
export const LEAST = 5;

/** Later rewards go on the card that the member has. */
export const hasGiftCard = ({ cashCardsShipped = 0 }: RewardsTotal) => cashCardsShipped > 0;

/** Whoever can't tell that nothing is under way starts nothing. */
export const isRedemptionPending = ({ redemptionStatus }: RewardsTotal) => redemptionStatus !== 'available';

export const canRedeem = (total: RewardsTotal) =>
  (parseMoney(total.availableToRedeem) ?? 0) >= LEAST && !isRedemptionPending(total);

/** How much was redeemed between two looks at the member's rewards, in dollars. */
export function redeemedSince(before: RewardsTotal, now: RewardsTotal): number {
  if (isRedemptionPending(now) && !isRedemptionPending(before)) return parseMoney(now.availableToRedeem) ?? 0;
  return (parseMoney(now.redeemedAmount) ?? 0) - (parseMoney(before.redeemedAmount) ?? 0);
}

/** "2,500" */
export const pointsText = (points: number | string | undefined) =>
  formatMoney(points, { sign: '', cents: 'never', missing: '0' });
