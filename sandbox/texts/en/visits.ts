import type { VisitTexts } from '../../../src/texts/visits';

export const visits: VisitTexts = {
  bhVisitPreferences: 'Visit preferences',
  bhVisitOption2VC: 'In-person visits only',
  bhVisitOption3VC: 'Video visits',
  bhVisitOption3VCO: 'Video visits only',
  bhCompareInPersonOffice: 'Visits in the office',
  bhCompareInPersonVirtual: 'Office and video visits',
  quickLinkPPN: 'Preferred providers only',
  ppnBannerHeader: 'You pay less with preferred providers.',
  ppnBannerContent: 'Their cards say “Preferred by your plan.”',
  toolTipPPN: 'They give good care at a fair price, and your plan pays a larger part of it.',
  toolTipPPNApply: 'Choose this to see them up to 100 miles away.',
};
