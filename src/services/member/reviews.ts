import { eachGiven } from '../fields';
import { given, type Operation, operationsOf } from '../operation';
import type { FivePartKeys } from './providerRecords';

const { get, post, put } = operationsOf('member');

/** The provider whose reviews are requested. */
export interface ReviewedProvider {
  providerNumber?: string | null;
  planCode?: string | null;
  productId?: string | null;
  sequenceNumber?: string | null;
  providerNumberSuffix?: string | null;
  ostrelaProviderMasterIdentifier?: string | null;
  ostrelaProviderLocationMasterIdentifier?: string | null;
}

interface ReviewMetrics {
  /** Out of 5. */
  experienceAverageScore?: number;
  recommendYesCount?: number;
  recommendRespCount?: number;
}

export interface ReviewSummary {
  fivePartKey?: FivePartKeys;
  reviewSummaryMetrics?: ReviewMetrics;
  reviewsCount?: number;
}

export interface Review {
  reviewId?: string;
  memberScreenName?: string;
  /** "YYYY-MM-DD" */
  reviewDate?: string;
  headline?: string;
  comments?: string;
  pros?: string;
  cons?: string;
  experienceRating?: number;
  environmentRating?: number;
  recommendFlag?: string;
  likeCount?: number;
  dislikeCount?: number;
}

interface ProviderReviews {
  patientReviews?: { reviews?: Review[]; reviewSummary?: ReviewSummary };
}

export interface ReviewVote extends ReviewedProvider {
  reviewId: string;
  reviewFlag: 'like' | 'dislike' | 'flagged';
}

export interface NewReview extends ReviewedProvider {
  headline?: string;
  comments?: string;
  pros?: string;
  cons?: string;
  memberScreenName?: string;
  recommendFlag?: string | boolean;
  experienceRating?: number;
  environmentRating?: number;
  reviewQuestionsResponse?: unknown;
  providerInfo?: { providerPartyId?: string };
}

export interface ReviewQuestion {
  id: string;
  question: string;
  answerType: 'choice' | 'boolean' | 'rate' | string;
  answerOptions?: string[];
}

export interface ReviewQuestions {
  supplemental?: { questions?: { id: string; questions?: ReviewQuestion[] }[] };
}

/** Ratings are requested by key and plan, or for several providers at once. */
export interface RatingRequest {
  providerKey?: string;
  plan?: string;
  fivePartKeys?: readonly FivePartKeys[];
}

const orNull = eachGiven<NewReview>;

export const reviewOperations = {
  getProviderStarRating: post<RatingRequest, { reviewSummary?: ReviewSummary[] }>(
    '/patientreview/summary?{tx}',
    'request',
  ),
  getProviderStarRatingSummaries: post<RatingRequest, { patientReviews?: ReviewSummary[] }>(
    '/patientreview/summaries?{tx}',
    'request',
  ),
  getProviderRatingByKey: get<{ providerId?: string; locationId?: string }, ReviewSummary>(
    '/patientreview/ratingByKey?{tx}',
    'request',
  ),
  getRatingAndReviewQuestions: get<{ language?: string }, ReviewQuestions>(
    '/patientreview/questions?{tx}',
    'request',
  ),
  /** Whether nobody else uses this screen name for reviews. */
  getStarRatingScreenName: get<{ memberScreenName: string }, { isAvailable?: boolean }>(
    '/patientreview/screenName?{tx}',
    'request',
  ),
  getProviderStarRatingReviews: get<ReviewedProvider, ProviderReviews>(
    '/patientreview/reviews',
    eachGiven<ReviewedProvider>(
      null,
      'providerNumber',
      'planCode',
      'productId',
      'sequenceNumber',
      'providerNumberSuffix',
      'ostrelaProviderMasterIdentifier',
      'ostrelaProviderLocationMasterIdentifier',
    ),
  ),
  /** If no response arrived, the review is sent again. The back end recognises it by its transaction id. */
  getSubmitStarRating: post<NewReview, { reviewId?: string }>('/patientreview/reviews?{tx}', {
    dataSource: 'calvera_vaska',
    tenant: 'calvera_vaska',
    channel: 'mobile',
    cipId: '',
    partyId: ({ providerInfo }) => providerInfo?.providerPartyId || '',
    claimId: '',
    hccid: '',
    externalSystemId: '',
    sourceSystem: '',
    moderationStatus: 'U',
    payloadQuestions: () => ({}),
    reviewTimestamp: '',
    ...orNull(
      null,
      'ostrelaProviderLocationMasterIdentifier',
      'ostrelaProviderMasterIdentifier',
      'headline',
      'comments',
      'pros',
      'cons',
      'providerNumber',
      'planCode',
      'productId',
      'sequenceNumber',
      'providerNumberSuffix',
      'memberScreenName',
      'recommendFlag',
      'experienceRating',
      'environmentRating',
      'reviewQuestionsResponse',
      'providerInfo',
    ),
  }),
  putStarRatingReviewsUpdate: put<ReviewVote, unknown>('/patientreview/reviews', {
    ...eachGiven<ReviewVote>(null, 'planCode', 'reviewFlag', 'reviewId'),
    ostrelaProviderMasterIdentifier: given('ostrelaProviderMasterIdentifier', null),
    ostrelaProviderLocationMasterIdentifier: given('ostrelaProviderLocationMasterIdentifier', null),
  }),
} satisfies Record<string, Operation>;
