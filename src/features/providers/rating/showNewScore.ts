import type { Store } from 'redux';
import { myCareTeam } from '@/care/state';

const { actions } = myCareTeam;

/** Reloads the provider's rating after a review, so that all pages show the new one. */
export function showNewScore(store: Store<object>) {
  const { ratingByKeyRequest, starRatingReviewsRequest } = myCareTeam.read(store.getState());
  if (ratingByKeyRequest) store.dispatch(actions.ratingByKeyRequest(ratingByKeyRequest));
  if (starRatingReviewsRequest)
    store.dispatch(actions.actionStarRatingReviewsRequest(starRatingReviewsRequest));
}
