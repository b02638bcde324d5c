import type { With } from './fill';
import type { ByKind } from './law';
/** What care costs with one provider. */
export interface ProviderCostTexts {
  /** "true" shows these parts of the page. */
  showCostAccums: string;
  showCostLimits: string;
  showProviderToProcedure: string;
  officeVisit: string;
  /** A visit to a hospital or another facility. */
  visit: string;
  /** Below the title. */
  estimateInNetwork: string;
  /** If the provider joins the network later: the price of a visit from then on, and until then. */
  estimateFrom: With<'date'>;
  youPayFrom: With<'date'>;
  untilThen: With<'amount'>;
  untilThenUnknown: string;
  /** If it isn't known whether the provider belongs to the network. */
  estimateUnsure: string;
  estimateOutOfNetwork: string;
  estimateOutOfState: string;
  planPays: string;
  countsToDeductible: With<'amount'>;
  noEstimate: string;
  notPaidFor: With<'care'>;
  visitsUsedUp: string;
  noEstimateText: string;
  /** Above the procedures offered here, if there are many prices. */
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
  startsOver: With<'date'>;
  paysFrom: With<'date'>;
  previousProcedure: string;
  /** The beginning of the sentence that ends with the link. */
  keyFactorsIntro: string;
  keyFactors: string;
  /** One point per line. */
  keyFactorsText: string;
  currentSpending: string;
  compareCosts: string;
  nextSteps: string;
  /** One step per line. */
  nextStepsText: ByKind;
  nextStepsInEmergency: string;
  /** How the cost counts towards the year's limits. */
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
  /** Shown if a part of the price is missing. */
  orMore: With<'amount'>;
  notKnown: string;
  limitUnknown: string;
  /** The bar's label for screen readers. */
  barLabel: With<'paid' | 'adds' | 'limit'>;
  viewPlanGlossary: string;
  viewPlanGlossaryURL: string;
  maximimAllowedAmountsHeader2: string;
  maximimAllowedAmountsBlurb1: string;
  maximimAllowedAmountsBlurb2: string;
  maximimAllowedAmountsBlurb3: string;
  visitsUsed: With<'used' | 'allowed'>;
  /** Opens the explanation of the limits. */
  limitedServices: string;
  limitedServicesText: string;
  seeBenefits: string;
  /** Choosing another procedure. */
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
