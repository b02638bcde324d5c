import type { With } from '../fill';

export type TourSection = 'welcome' | 'benefits' | 'costs' | 'providers' | 'prescriptions';

/** The tour of the plan. What its pages say of the plan comes from the plan's editors. */
export interface TourTexts extends Record<`tour_${TourSection}`, string> {
  /** After the name of the section: "Cost of Care, page 2 of 3". */
  tourPage: With<'page' | 'count'>;
  /** Whose costs they are, and where. */
  forWhom: With<'name'>;

  /** What a screen reader calls the film. */
  personalVideo: string;
  videoFailed: string;
  checkingintoTopics: string;
  topic: string;
  selectTopic: string;

  onlineServiceTitle: string;

  /** The price for doctors of one of the plan's programmes. */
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
  /** With Medicare, each has words of its own. */
  benefitServiceSPSub2M: string;
  outOfPocketMaximumSubHeader: string;

  whatWouldYouPay: string;
  careYouNeed: string;
  /** The answers follow: one limit, the other, or nothing. */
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
