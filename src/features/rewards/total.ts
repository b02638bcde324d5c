import { formatMoney, parseMoney } from '@/format/money';
import type { MemberAddress } from '@/services/member/account';
import type { RewardsActivity, RewardsTotal } from '@/services/member/rewards';

const UNDER_WAY = 'in-progress';

/** What the member had before they redeemed it, and where their first card goes. */
export interface Redeemed {
  before: RewardsTotal;
  address?: MemberAddress;
}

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

/** What is on its way to the card, in dollars. Some plans say only that something is. */
export const amountUnderWay = (total: RewardsTotal) =>
  (isUnderWay(total) && parseMoney(total.availableToRedeem)) || undefined;

function riseSince(before: RewardsTotal, now: RewardsTotal) {
  const earlier = parseMoney(before.redeemedAmount);
  const rise = earlier === undefined ? 0 : (parseMoney(now.redeemedAmount) ?? 0) - earlier;
  return rise > 0 ? rise : undefined;
}

/** Whether the plan has booked a redemption between two looks at the member's rewards. */
export const isBookedSince = (before: RewardsTotal, now: RewardsTotal) =>
  (isUnderWay(now) && !isUnderWay(before)) || riseSince(before, now) !== undefined;

/** What the plan has confirmed is under way, also before it is booked. */
export const withRedeemed = (total: RewardsTotal, redeemed: Redeemed | null): RewardsTotal =>
  redeemed && !isBookedSince(redeemed.before, total) ? { ...total, redemptionStatus: UNDER_WAY } : total;

/** How much that was, in dollars, where the plan tells. */
export const amountSince = (before: RewardsTotal, now: RewardsTotal) =>
  riseSince(before, now) ?? amountUnderWay(now);

/** "2,500" */
export const pointsText = (points: number | string | undefined) =>
  formatMoney(points, { sign: '', cents: 'never', missing: '0' });
