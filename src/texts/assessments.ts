/** The plan's questions for the member. */
export interface AssessmentsTexts {
  headerTitle: string;
  headerDesc: string;
  assessments: string;
  HRAButtonText: string;
  PPVSurveyButtonText: string;
  /** For questions that are already answered, or that the member may only read. */
  look: string;
  noSurveysDescOne: string;
  noSurveysDescTwo: string;
  noSurveysButtonText: string;
  toolTipHeader: string;
  toolTipDesc: string;
}
