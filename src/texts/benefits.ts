import type { With } from './fill';

/** Everyday words for one of the plan's terms. */
export interface EverydayWords {
  planWord: string;
  words: readonly string[];
}

/** What the plan covers, and what it costs. */
export interface BenefitsTexts extends Readonly<Partial<Record<`visionPdfLink${number}`, string>>> {
  whatsCovered: string;
  searchPlaceholder: string;
  noResults: string;
  noResultsMessage: string;
  /** For members who searched for a medicine. */
  coveredMedicines: string;
  everydayWords: readonly EverydayWords[];
  /** Shown below a category that matches the search. */
  wholeCategory: string;

  coverageBannerTitle: string;
  coveragePeriod: With<'from' | 'to'>;
  deductiblesLabel: string;
  outOfNetworkLabel: string;
  /** Shown below that limit once it is reached, since the prices below no longer apply. */
  limitReached: string;
  coinsuranceLabel: string;
  /** What "after deductible" means today: "[amount]" is left to pay, and "[share]" is the member's share after that. */
  deductibleFirst: With<'amount' | 'share'>;
  /** The same once the deductible is paid. */
  deductibleMet: With<'share'>;
  /** What the prices mean once the member has reached the most that they pay in a year. */
  maximumPaysThis: string;
  /** The same if the plan doesn't say whether this care counts towards it. */
  maximumReached: string;
  /** Above care that the member must still pay for. */
  maximumLeavesOut: string;
  /** The same for somebody else on the plan. */
  yearOf: {
    deductibleFirst: With<'amount' | 'share' | 'name'>;
    deductibleMet: With<'share' | 'name'>;
    maximumPaysThis: With<'name'>;
    maximumReached: With<'name'>;
    maximumLeavesOut: With<'name'>;
  };
  /** Replaces a share that depends on the place. */
  shareBelow: string;

  selectTitle: string;
  findWhoDoesIt: string;
  nothingListed: string;
  nothingListedMessage: string;
  /** Categories that are described in documents, by key. */
  vision: string;
  dental: string;
  /** Whose vision or dental care the plan covers. */
  forChildren: string;
  forEverybody: string;
  /** Documents, by the back end's names for them. */
  pediatricVision: string;
  pediatricDental: string;
  adultDental: string;
  viewCareBenefits: string;
  /** Only set when the app is being tested: the year of the documents. */
  currentEffectiveYr: string;

  /** What Medicare plans cover for eyes, ears and teeth, each with the address of its document. */
  weydHeader: string;
  weydVisionDesc: string;
  visionPdfLink: string;
  weydHearingHeader: string;
  weydHearingDesc: string;
  hearingPdfLink: string;
  weydDentalHeader: string;
  weydDentalDesc: string;
  dentalPdfLink: string;
  weydDwnldButnText: string;

  dentalIntroduction: string;
  dentalPaper: string;
  findADentist: string;
  dentalQuestions: string;
  dentalIdCard: string;

  videoTitle: string;
  videoDetail: string;
  goToBenefits: string;

  popularSectionTitle: string;
  popularSectionDocumentAndFormsTitle: string;
  documentAndFormsDescription: string;
  careProgramTitle: string;
  careProgramDescription: string;
  downloadOverview: string;
  downloadOverviewPrintLink: string;
  medSuppBenefitsPlan: string;
  medSuppBenefitsPlanLink: string;
  cancelPlan: string;
  /** One paragraph per line. */
  cancelPlanSteps: string;
}
