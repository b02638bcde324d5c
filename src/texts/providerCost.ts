import type { With } from './fill';
/** What care costs with one provider. */
export interface ProviderCostTexts {
  /** "true" shows these pieces. */
  showCostAccums: string;
  showCostLimits: string;
  showProviderToProcedure: string;
  officeVisit: string;
  /** To a hospital or another place. */
  visit: string;
  /** Under the title. */
  estimateInNetwork: string;
  /** For who joins the network later: what a visit costs from then on, and before. */
  estimateFrom: With<'date'>;
  youPayFrom: With<'date'>;
  untilThen: With<'amount'>;
  untilThenUnknown: string;
  /** Where nobody knows whether they belong to it. */
  estimateUnsure: string;
  estimateOutOfNetwork: string;
  estimateOutOfState: string;
  planPays: string;
  /** "[amount]" */
  countsToDeductible: With<'amount'>;
  noEstimate: string;
  notPaidFor: With<'care'>;
  visitsUsedUp: string;
  noEstimateText: string;
  /** Where there are many prices, above what is done here. */
  chooseForPrice: string;
  noEstimateOutside: string;
  visitCosts: With<'amount'>;
  seeCostPageBreakdown: string;
  hideCostPageBreakdown: string;
  fullPrice: string;
  yourPart: string;
  seeOutOfNetwork: string;
  seeInNetwork: string;
  relatedProvText: string;
  startNewSearch: string;
  outsideFailed: string;
  /** "[date]" */
  startsOver: With<'date'>;
  paysFrom: With<'date'>;
  previousProcedure: string;
  /** The sentence around the link. */
  keyFactorsIntro: string;
  keyFactors: string;
  /** One point a line. */
  keyFactorsText: string;
  currentSpending: string;
  compareCosts: string;
  nextSteps: string;
  /** One step a line. */
  nextStepsText: string;
  nextStepsInEmergency: string;
  /** How the cost counts toward the year's limits. */
  inNetworkTab: string;
  preferredTab: string;
  individual: string;
  family: string;
  deductibleDedSubHeader1: string;
  deductBlurb1: string;
  outOfPocketSubHeader2: string;
  oopBlurb2: string;
  paidSoFar: string;
  thisAdds: string;
  /** "[amount]" or more: a part of the price is missing. */
  orMore: With<'amount'>;
  notKnown: string;
  limitUnknown: string;
  /** What a screen reader says of the bar: "[paid]", "[adds]", "[limit]". */
  barLabel: With<'paid' | 'adds' | 'limit'>;
  viewPlanGlossary: string;
  viewPlanGlossaryURL: string;
  maximimAllowedAmountsHeader2: string;
  maximimAllowedAmountsBlurb1: string;
  maximimAllowedAmountsBlurb2: string;
  maximimAllowedAmountsBlurb3: string;
  /** "[used]" and "[allowed]" */
  visitsUsed: With<'used' | 'allowed'>;
  /** Opens what the limits mean. */
  limitedServices: string;
  limitedServicesText: string;
  seeBenefits: string;
  /** Another procedure. */
  ptpAccordion: string;
  procedureCategory: string;
  procedureSubCategory: string;
  procedureCode: string;
  procedureHint: string;
  chooseCategory: string;
  chooseSubCategory: string;
  chooseProcedure: string;
  viewNewCost: string;
  newCostFailed: string;
  noNewCost: string;
  noProcedures: string;
}
