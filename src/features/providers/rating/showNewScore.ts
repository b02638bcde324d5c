import type { Store } from 'redux';
import { myCareTeam } from '@/care/state';

const { actions } = myCareTeam;

/** After a review: the pages that know the provider show it, and the new score. */
export function showNewScore(store: Store<object>) {
  const { ratingByKeyRequest, starRatingReviewsRequest } = myCareTeam.read(store.getState());
  if (ratingByKeyRequest) store.dispatch(actions.ratingByKeyRequest(ratingByKeyRequest));
  if (starRatingReviewsRequest)
    store.dispatch(actions.actionStarRatingReviewsRequest(starRatingReviewsRequest));
}
