import { formatMoney, parseMoney } from '@/format/money';
import type { RewardsTotal } from '@/services/member/rewards';

/** Less than this, in dollars, doesn't go to a gift card. */
export const LEAST = 5;

/** Later rewards go on the card that the member has. */
export const hasGiftCard = ({ cashCardsShipped = 0 }: RewardsTotal) => cashCardsShipped > 0;

/** Whoever can't tell that nothing is under way starts nothing. */
export const isRedemptionPending = ({ redemptionStatus }: RewardsTotal) => redemptionStatus !== 'available';

export const canRedeem = (total: RewardsTotal) =>
  (parseMoney(total.availableToRedeem) ?? 0) >= LEAST && !isRedemptionPending(total);

/** "2,500" */
export const pointsText = (points: number | string | undefined) =>
  formatMoney(points, { sign: '', cents: 'never', missing: '0' });
