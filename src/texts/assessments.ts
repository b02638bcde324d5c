/** Questions that the plan has for the member. */
export interface AssessmentsTexts {
  headerTitle: string;
  headerDesc: string;
  assessments: string;
  HRAButtonText: string;
  PPVSurveyButtonText: string;
  /** Of those that are answered, or that the member may only read. */
  look: string;
  noSurveysDescOne: string;
  noSurveysDescTwo: string;
  noSurveysButtonText: string;
  toolTipHeader: string;
  toolTipDesc: string;
}
