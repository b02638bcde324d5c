/** Whether patients come to the office or are seen by video. */
export interface VisitTexts {
  bhVisitPreferences: string;
  /** The choices of a filter. */
  bhVisitOption2VC: string;
  bhVisitOption3VC: string;
  bhVisitOption3VCO: string;
  /** How a provider sees their patients. */
  bhCompareInPersonOffice: string;
  bhCompareInPersonVirtual: string;
  /** Providers preferred by the plan or the employer: the filter, its explanation, and the banner above a list. */
  quickLinkPPN: string;
  ppnBannerHeader: string;
  ppnBannerContent: string;
  toolTipPPN: string;
  toolTipPPNApply: string;
}
