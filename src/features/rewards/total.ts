import { formatMoney, parseMoney } from '@/format/money';
import type { MemberAddress } from '@/services/member/account';
import type { RewardsActivity, RewardsTotal } from '@/services/member/rewards';

const UNDER_WAY = 'in-progress';

/** The member's rewards before redeeming, and the address for their first card. */
export interface Redeemed {
  before: RewardsTotal;
  address?: MemberAddress;
}

/** The member's rewards. In older plans, the only reason not to redeem is another redemption in progress. */
export function totalIn(earned: RewardsActivity | undefined, layout: string): RewardsTotal {
  const total = earned?.rewardsTotal ?? {};
  const isFree = layout === 'newrewards' && total.redemptionStatus !== UNDER_WAY;
  return isFree ? { ...total, redemptionStatus: 'available' } : total;
}

/** In dollars, the minimum amount for a gift card. */
export const LEAST = 5;

/** Whether the member already has a gift card. Further rewards are added to it. */
export const hasGiftCard = ({ cashCardsShipped = 0 }: RewardsTotal) => cashCardsShipped > 0;

/**
 * False if it's unknown whether a redemption is in progress. In this case, the member can't start one, but isn't told
 * that there is one either.
 */
export const isRedemptionKnown = ({ redemptionStatus }: RewardsTotal) => Boolean(redemptionStatus);

export const isUnderWay = (total: RewardsTotal) =>
  isRedemptionKnown(total) && total.redemptionStatus !== 'available';

export const canRedeem = (total: RewardsTotal) =>
  (parseMoney(total.availableToRedeem) ?? 0) >= LEAST && total.redemptionStatus === 'available';

/** In dollars, the amount that is being sent to the card. Some plans don't include it. */
export const amountUnderWay = (total: RewardsTotal) =>
  (isUnderWay(total) && parseMoney(total.availableToRedeem)) || undefined;

function riseSince(before: RewardsTotal, now: RewardsTotal) {
  const earlier = parseMoney(before.redeemedAmount);
  const rise = earlier === undefined ? 0 : (parseMoney(now.redeemedAmount) ?? 0) - earlier;
  return rise > 0 ? rise : undefined;
}

/** Whether the plan has recorded a redemption between these two versions of the member's rewards. */
export const isBookedSince = (before: RewardsTotal, now: RewardsTotal) =>
  (isUnderWay(now) && !isUnderWay(before)) || riseSince(before, now) !== undefined;

/** Marks a confirmed redemption as in progress, even before the plan has recorded it. */
export const withRedeemed = (total: RewardsTotal, redeemed: Redeemed | null): RewardsTotal =>
  redeemed && !isBookedSince(redeemed.before, total) ? { ...total, redemptionStatus: UNDER_WAY } : total;

/** The redeemed amount in dollars, if the plan sends it. */
export const amountSince = (before: RewardsTotal, now: RewardsTotal) =>
  riseSince(before, now) ?? amountUnderWay(now);

/** "2,500" */
export const pointsText = (points: number | string | undefined) =>
  formatMoney(points, { sign: '', cents: 'never', missing: '0' });
