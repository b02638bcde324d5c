import type { With } from '../fill';

export type TourSection = 'welcome' | 'benefits' | 'costs' | 'providers' | 'prescriptions';

/** The tour of the plan. The plan's editors write what its pages say about the plan. */
export interface TourTexts extends Record<`tour_${TourSection}`, string> {
  /** Follows the name of the section: "Cost of Care, page 2 of 3". */
  tourPage: With<'page' | 'count'>;
  /** Whose costs are shown, and where they apply. */
  forWhom: With<'name'>;

  /** The video's name for screen readers. */
  personalVideo: string;
  videoFailed: string;
  checkingintoTopics: string;
  topic: string;
  selectTopic: string;

  onlineServiceTitle: string;

  /** The price for doctors in one of the plan's programmes. */
  quenlarPCP: string;
  copayTitle: string;
  costShareExplaination: string;
  /** For members with Medicare: which visits count as primary care. */
  L1PrimaryTitle: string;
  L1PrimaryPopUpDesc: string;

  payFirst: string;
  noDeductible: string;
  payAtMost: string;
  deductibleTitleText: string;
  deductibleHeaderText: string;
  outOfPocketMaximum: string;
  /** Explains both limits. */
  benefitServiceSPSub2: string;
  /** Members with Medicare have a separate text for each limit. */
  benefitServiceSPSub2M: string;
  outOfPocketMaximumSubHeader: string;

  whatWouldYouPay: string;
  careYouNeed: string;
  /** Followed by the answers: one limit, the other, or nothing. */
  alreadyPaid: string;
  deductiblePaid: With<'amount'>;
  outOfPocketPaid: With<'amount'>;
  nothingPaid: string;
  pleaseSelect: string;
  calculate: string;
  youPayAbout: string;
  noEstimate: string;
  planPaysRest: string;
  costShareBrief: string;
  coinsuranceDescription: string;
}
