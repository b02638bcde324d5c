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

/** Whoever can't tell whether a redemption is under way starts none, and doesn't claim that there is one either. */
export const isRedemptionKnown = ({ redemptionStatus }: RewardsTotal) => Boolean(redemptionStatus);

export const isUnderWay = (total: RewardsTotal) =>
  isRedemptionKnown(total) && total.redemptionStatus !== 'available';

export const canRedeem = (total: RewardsTotal) =>
  (parseMoney(total.availableToRedeem) ?? 0) >= LEAST && total.redemptionStatus === 'available';

/** How much was redeemed between two looks at the member's rewards, in dollars. */
export function redeemedSince(before: RewardsTotal, now: RewardsTotal): number {
  if (isUnderWay(now) && !isUnderWay(before)) return parseMoney(now.availableToRedeem) ?? 0;
  const earlier = parseMoney(before.redeemedAmount);
  return earlier === undefined ? 0 : (parseMoney(now.redeemedAmount) ?? 0) - earlier;
}

/** "2,500" */
export const pointsText = (points: number | string | undefined) =>
  formatMoney(points, { sign: '', cents: 'never', missing: '0' });
