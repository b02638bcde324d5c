import { numberOf } from '@/care/selectors';
import type { Review } from '@/services/member/reviews';

export const ORDERS = ['earliest', 'latest', 'highest', 'lowest'] as const;
/** "earliest" begins with the newest: what is left when an order is cleared. */
export type Order = (typeof ORDERS)[number];

const dateOf = ({ reviewDate }: Review) => reviewDate ?? '';
const starsOf = ({ experienceRating }: Review) => numberOf(experienceRating) ?? 0;

const COMPARE: Record<Order, (one: Review, other: Review) => number> = {
  earliest: (one, other) => dateOf(other).localeCompare(dateOf(one)),
  latest: (one, other) => dateOf(one).localeCompare(dateOf(other)),
  highest: (one, other) => starsOf(other) - starsOf(one),
  lowest: (one, other) => starsOf(one) - starsOf(other),
};

export const inOrder = (reviews: readonly Review[], order: Order) => [...reviews].sort(COMPARE[order]);
