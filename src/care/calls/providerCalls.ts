import { providerOperations } from '@/services/member/providers';
import { type ReviewedProvider, type ReviewVote, reviewOperations } from '@/services/member/reviews';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { explained } from './answers';

const actionStarRatingReviewsRequest = creatorOf<ReviewedProvider>('ACTION_STAR_RATING_REVIEWS_REQUEST');

const details = {
  success: 'actionGetProviderDetailsSuccess',
  failure: 'actionGetProviderDetailsFailure',
  keys: [
    'providerDetailsFetching',
    'providerDetailsSuccess',
    'providerDetailsError',
    'providerDetailsRequest',
  ],
  fails: explained,
} as const;

/** Calls for one provider's details, for comparing several, and for patients' reviews. */
export const providerCalls = {
  getProviderDetails: {
    request: 'actionGetProviderDetailsRequest',
    service: providerOperations.getProviderDetails,
    ...details,
  },
  getEpsProviderDetails: {
    request: 'actionGetEpsProviderDetailsRequest',
    service: providerOperations.getEpsProviderDetails,
    ...details,
  },
  postCompareProviders: {
    request: 'compareProvidersRequest',
    success: 'compareProvidersSuccess',
    failure: 'compareProvidersFailure',
    keys: [
      'compareProvidersFetching',
      'compareProvidersSuccess',
      'compareProvidersError',
      'compareProvidersRequest',
    ],
    service: providerOperations.postCompareProviders,
    passes: 'ok+body',
  },
  postOosCompareProviders: {
    request: 'oosCompareProvidersRequest',
    success: 'oosCompareProvidersSuccess',
    failure: 'oosCompareProvidersFailure',
    keys: [
      'oosCompareProvidersFetching',
      'oosCompareProvidersSuccess',
      'oosCompareProvidersError',
      'oosCompareProvidersRequest',
    ],
    service: providerOperations.postOosCompareProviders,
    passes: 'ok+body',
  },
  getProviderStarRating: {
    request: 'actionStarRatingRequest',
    success: 'actionStarRatingSuccess',
    failure: 'actionStarRatingFailure',
    keys: ['starRatingFetching', 'starRatingSuccess', 'starRatingError', 'starRatingRequest'],
    service: reviewOperations.getProviderStarRating,
    fails: explained,
  },
  getRatingByKey: {
    request: 'ratingByKeyRequest',
    success: 'ratingByKeySuccess',
    failure: 'ratingByKeyFailure',
    keys: ['ratingByKeyFetching', 'ratingByKeySuccess', 'ratingByKeyError', 'ratingByKeyRequest'],
    service: reviewOperations.getProviderRatingByKey,
  },
  getProviderStarRatingReviews: {
    request: 'actionStarRatingReviewsRequest',
    success: 'actionStarRatingReviewsSuccess',
    failure: 'actionStarRatingReviewsFailure',
    keys: [
      'starRatingReviewsFetching',
      'starRatingReviewsSuccess',
      'starRatingReviewsError',
      'starRatingReviewsRequest',
    ],
    service: reviewOperations.getProviderStarRatingReviews,
  },
  getRatingAndReviewQuestions: {
    request: 'actionRatingAndReviewQuestionsRequest',
    success: 'actionRatingAndReviewQuestionsSuccess',
    failure: 'actionRatingAndReviewQuestionsFailure',
    keys: [
      'ratingAndReviewQuestionsFetching',
      'ratingAndReviewQuestionsSuccess',
      'ratingAndReviewQuestionsError',
      'ratingAndReviewQuestionsRequest',
    ],
    service: reviewOperations.getRatingAndReviewQuestions,
  },
  getStarRatingScreenName: {
    request: 'starRatingScreenNameRequest',
    success: 'starRatingScreenNameSuccess',
    failure: 'starRatingScreenNameFailure',
    keys: [
      'starRatingScreenNameFetching',
      'starRatingScreenNameSuccess',
      'starRatingScreenNameError',
      'screenNameRequest',
    ],
    service: reviewOperations.getStarRatingScreenName,
  },
  getSubmitStarRating: {
    request: 'actionSubmitStarRatingRequest',
    success: 'actionSubmitStarRatingSuccess',
    failure: 'actionSubmitStarRatingFailure',
    keys: ['submitStarRatingFetching', 'submitStarRatingSuccess', 'submitStarRatingError'],
    service: reviewOperations.getSubmitStarRating,
    writes: 'adds',
  },
  putStarRatingReviewsUpdate: {
    request: 'changeUpdateReviewsRequest',
    success: 'changeUpdateReviewsSuccess',
    failure: 'changeUpdateReviewsFailure',
    keys: ['updateReviewsFetching', 'updateReviewsSuccess', 'updateReviewsError'],
    service: reviewOperations.putStarRatingReviewsUpdate,
    writes: 'adds',
    after: (_answer, { reviewId: _id, reviewFlag: _flag, ...provider }: ReviewVote) => [
      actionStarRatingReviewsRequest(orNull(provider)),
    ],
  },
} as const satisfies Record<string, Call>;

const orNull = (provider: ReviewedProvider): ReviewedProvider =>
  Object.fromEntries(Object.entries(provider).map(([name, value]) => [name, value || null]));
