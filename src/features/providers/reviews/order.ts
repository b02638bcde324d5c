import { numberOf } from '@/care/selectors';
import type { Review } from '@/services/member/reviews';

export const ORDERS = ['earliest', 'latest', 'highest', 'lowest'] as const;
/** "earliest" starts with the newest review. It is the default after clearing the order. */
export type Order = (typeof ORDERS)[number];

const dateOf = ({ reviewDate }: Review) => reviewDate || null;
const starsOf = ({ experienceRating }: Review) => numberOf(experienceRating);

const RULES: Record<Order, { read: (review: Review) => string | number | null; way: 1 | -1 }> = {
  earliest: { read: dateOf, way: -1 },
  latest: { read: dateOf, way: 1 },
  highest: { read: starsOf, way: -1 },
  lowest: { read: starsOf, way: 1 },
};

/** Sorts the reviews. Those without the relevant date or score are last. */
export function inOrder(reviews: readonly Review[], order: Order) {
  const { read, way } = RULES[order];
  return [...reviews].sort((one, other) => {
    const [first, second] = [read(one), read(other)];
    if (first === null || second === null) return Number(first === null) - Number(second === null);
    return first === second ? 0 : first < second ? -way : way;
  });
}
