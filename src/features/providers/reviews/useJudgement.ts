import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import type { Review, ReviewedProvider, ReviewVote } from '@/services/member/reviews';
import { ask } from '@/slices/flowMiddleware';

const { actions } = myCareTeam;

/**
 * Rates a review as helpful or not. Each member can do this once. If the back end refuses it, the member can try again.
 */
export function useJudgement({ reviewId }: Review, provider: ReviewedProvider, onRefused: () => void) {
  const store = useStore<object>();
  const isJudged = useSelector((root: object) =>
    Boolean(reviewId && myCareTeam.read(root).reviewed[reviewId]),
  );
  const [judgement, setJudgement] = useState<ReviewVote['reviewFlag']>();

  const judge = async (reviewFlag: ReviewVote['reviewFlag']) => {
    const { reviewed } = myCareTeam.read(store.getState());
    if (!reviewId || reviewed[reviewId]) return;
    setJudgement(reviewFlag);
    store.dispatch(actions.setUserReviewed({ ...reviewed, [reviewId]: true }));
    const outcome = await ask(
      store,
      actions.changeUpdateReviewsRequest({ reviewId, reviewFlag, ...provider }),
    );
    if (outcome.ended === 'succeeded' || outcome.ended === 'void') return;
    // The rating may have arrived, and a second one would count twice.
    if (outcome.isUnanswered) return;
    const { [reviewId]: _taken, ...others } = myCareTeam.read(store.getState()).reviewed;
    store.dispatch(actions.setUserReviewed(others));
    setJudgement(undefined);
    onRefused();
  };
  return { judge, judgement: isJudged ? judgement : undefined, mayJudge: Boolean(reviewId) && !isJudged };
}
