import type { With } from './fill';

/** What members say in place of a word of the plan's. */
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
  /** The way on for whoever looked for a pill. */
  coveredMedicines: string;
  everydayWords: readonly EverydayWords[];
  /** Under a category that the search has found. */
  wholeCategory: string;

  coverageBannerTitle: string;
  /** With its first and last day in place of "[from]" and "[to]". */
  coveragePeriod: With<'from' | 'to'>;
  deductiblesLabel: string;
  outOfNetworkLabel: string;
  /** Under that limit, once it is reached: the prices below no longer count. */
  limitReached: string;
  coinsuranceLabel: string;
  /** What "after deductible" means today: what is left stands for "[amount]", the member's part for "[share]". */
  deductibleFirst: With<'amount' | 'share'>;
  /** The same once nothing is left. */
  deductibleMet: With<'share'>;
  /** What the prices mean once the member has paid the most that they pay in a year. */
  maximumPaysThis: string;
  /** The same where the plan doesn’t tell whether this care counts toward it. */
  maximumReached: string;
  /** Above care that is to be paid all the same. */
  maximumLeavesOut: string;
  /** The same of somebody else on the plan. */
  yearOf: {
    deductibleFirst: With<'amount' | 'share' | 'name'>;
    deductibleMet: With<'share' | 'name'>;
    maximumPaysThis: With<'name'>;
    maximumReached: With<'name'>;
    maximumLeavesOut: With<'name'>;
  };
  /** Instead of a share that differs by place. */
  shareBelow: string;

  selectTitle: string;
  findWhoDoesIt: string;
  nothingListed: string;
  nothingListedMessage: string;
  /** Categories that are told in papers, by their keys. */
  vision: string;
  dental: string;
  /** Whose eyes or teeth the plan looks after. */
  forChildren: string;
  forEverybody: string;
  /** Papers, by the names that the back end gives them. */
  pediatricVision: string;
  pediatricDental: string;
  adultDental: string;
  viewCareBenefits: string;
  /** Only where the app is tried out: the year of the papers. */
  currentEffectiveYr: string;

  /** What Medicare plans do for eyes, ears and teeth, each with the address of its paper. */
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
  /** A paragraph a line. */
  cancelPlanSteps: string;
}
