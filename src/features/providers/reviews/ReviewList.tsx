/*
 * Sorts the reviews on the device and hands them to a list that starts with a few rows and grows
 * on demand. The chosen order is kept state, set through the sorting dialog, while the end value
 * lives in the shared care state.
 */
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { GrowingList } from '@/components/lists/GrowingList';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { Review, ReviewedProvider } from '@/services/member/reviews';
import { inOrder, type Order } from './order';
import { ReviewsListCard } from './ReviewsListCard';
import { Sort } from './Sort';

/**
 * Used for the first rows, for each further step and for the end value, so that the three grow
 * alike.
 */
const STEP = 5;

interface ReviewListProps {
  reviews: readonly Review[];
  provider: ReviewedProvider;
}

/** The texts of the reviews, which can be sorted, a few at a time. */
export function ReviewList({ reviews, provider }: ReviewListProps) {
  const texts = useTexts('providerRatingAndReviews');
  const { dispatch } = useStore();
  const endValue = useSelector((root: object) => myCareTeam.read(root).endValue);
  const [sortBy, setSortBy] = useKeptState<Order>('order', 'earliest');
  const [isSorting, setSorting] = useState(false);
  // Reports the growth and raises the shared end value, for example from 5 to 10. The rows
  // themselves don't depend on that value here.
  const countMore = () => {
    sendEvent('See Patient Reviews scenario', 'loading more patient reviews', 'load 10 more patient reviews');
    dispatch(myCareTeam.actions.viewMoreEndValue(endValue + STEP));
  };
  // A single review needs no sorting, so the link appears from two on. The dialog is mounted only
  // while it is open and therefore starts from the current order each time.
  return (
    <>
      {reviews.length > 1 ? (
        <AppButton
          kind="smallLink"
          title={`${texts.sort}: ${texts[sortBy]}`}
          onPress={() => setSorting(true)}
          style={{ alignSelf: 'flex-start' }}
        />
      ) : null}
      <GrowingList
        items={inOrder(reviews, sortBy)}
        keyOf={({ reviewId }, place) => reviewId ?? String(place)}
        renderRow={review => <ReviewsListCard review={review} provider={provider} />}
        first={STEP}
        step={STEP}
        onMore={countMore}
      />
      {isSorting ? <Sort sortBy={sortBy} onApply={setSortBy} onClose={() => setSorting(false)} /> : null}
    </>
  );
}
