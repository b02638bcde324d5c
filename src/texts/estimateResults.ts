/** The result of an estimate, and the reasons for it. */
export interface EstimateResultTexts {
  /**
   * Every text here is required, so a translation that leaves one out doesn't compile. None uses
   * `With`, so the compiler doesn't check whether a placeholder is there or spelt correctly.
   */
  provCostPgTab1: string;
  provCostPgTab2: string;
  provCostPgTab3: string;
  provCostPgTotEstCost: string;
  errSystemFailureNa: string;
  sosCostPgPartialCostToolTip1: string;
  provCostPgProcEstmHdr: string;
  provCostPgProcEstmHdrBlurb: string;
  provCostPgClmDetQty: string;
  sosCostPgProcEstNa: string;
  sosCostPgProcEstNaToolTip3: string;
  sosCostPgProcEstNaToolTip4: string;
  lnkProvCostPgShowCostBrkdwn: string;
  lnkProvCostPgHideCostBrkdwn: string;
  innEstimate: string;
  provSelProvHdrDet: string;
}
