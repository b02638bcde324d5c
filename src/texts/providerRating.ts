import type { With } from './fill';
/** What patients say of a provider, and what the member is asked for a review. */
export interface ProviderRatingTexts {
  title: string;
  summaryTab: string;
  reviewsTab: string;
  outOf: string;
  review: string;
  reviews: string;
  noReviews: string;
  noReviewsText: string;
  rateProvider: string;
  confirmVistedProvider: string;
  howCalculated: string;
  ratingDetails: string;
  faq: string;
  /** How the score comes about. */
  calculationDescription: string;
  calculationCriteria: string;
  calculationDescription2: string;
  calculationDescription3: string;
  calculationDescription4: string;
  calculationDescriptionPoor: string;
  calculationDescriptionFair: string;
  calculationDescriptionExcellent: string;
  calculationDescriptionTotal: string;
  calculationDescriptionDivide: string;
  /** A question, then its answer, a line each. */
  faqText: string;
  /** One point a line. */
  ratingDetailsText: string;
  sort: string;
  earliest: string;
  latest: string;
  highest: string;
  lowest: string;
  apply: string;
  clear: string;
  pros: string;
  cons: string;
  experience: string;
  environment: string;
  /** "[name]" and "[date]" */
  like: string;
  dislike: string;
  flag: string;
  sureToFlag: string;
  sureToFlagText: string;
  flagged: string;
  notJudged: string;
  /** The member's own review. */
  ratingTitle: string;
  screenName: string;
  screenNameHint: string;
  screenNameMissing: string;
  screenNameTaken: string;
  wouldRecommend: string;
  scale: string;
  /** "[value]" */
  scaleValue: With<'value'>;
  noScaleValue: string;
  experienceQuestion: string;
  environmentQuestion: string;
  answerMissing: string;
  detailedRating: string;
  select: string;
  next: string;
  back: string;
  writeReview: string;
  howToWrite: string;
  howToWriteDescription: string;
  headline: string;
  comments: string;
  charactersLeft: string;
  optional: string;
  confirmTitle: string;
  confirmText: string;
  submit: string;
  edit: string;
  sent: string;
  thanks: string;
  refused: string;
  unknown: string;
  findOut: string;
  noProvider: string;
}
