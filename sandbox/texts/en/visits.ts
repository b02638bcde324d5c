import type { VisitTexts } from '../../../src/texts/visits';

export const visits: VisitTexts = {
  bhVisitPreferences: 'Visit preferences',
  bhVisitOption2VC: 'In-person visits only',
  bhVisitOption3VC: 'Video visits',
  bhVisitOption3VCO: 'Video visits only',
  bhCompareInPersonOffice: 'Visits in the office',
  bhCompareInPersonVirtual: 'Office and video visits',
};
