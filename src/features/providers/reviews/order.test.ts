/*
 * Checks all four orders against one small set of reviews, comparing the ids as a single string.
 */
import { inOrder, type Order } from './order';

/**
 * One review lacks a score and another a date, so each order has one review that must come last,
 * whichever way it sorts.
 */
const REVIEWS = [
  { reviewId: 'unscored', reviewDate: '2020-03-01' },
  { reviewId: 'poor', reviewDate: '2020-01-01', experienceRating: 1 },
  { reviewId: 'undated', experienceRating: 3 },
  { reviewId: 'great', reviewDate: '2020-02-01', experienceRating: 5 },
];

test.each<[Order, string]>([
  ['earliest', 'unscored great poor undated'],
  ['latest', 'poor great unscored undated'],
  ['highest', 'great undated poor unscored'],
  ['lowest', 'poor undated great unscored'],
])('by "%s", reviews stand as %s', (order, ids) => {
  expect(
    inOrder(REVIEWS, order)
      .map(({ reviewId }) => reviewId)
      .join(' '),
  ).toBe(ids);
});
