import type { With } from '../fill';

/** The questions about health, and what replaces them for members with Medicare. */
export interface SurveyTexts {
  surveyQuestion: With<'step' | 'count'>;
  aboutYourHealth: string;
  whyWeAskHealth: string;
  onlyTheirs: With<'name'>;
  skipQuestions: string;
  surveyChooseOne: string;
  surveyChooseAny: string;
  surveyRefused: string;
  surveyUnknown: string;
  surveySent: string;

  /** The reply to a good rating. */
  topReviewHeader: string;
  topReviewDesc: string;
  topReviewDesc1: string;
  topReviewDesc2: string;
  topReviewLink: string;
  /** The reply to a poor one: a sentence with a link, and a line with a phone number. */
  bottomReviewHeader: string;
  bottomReviewDesc: string;
  bottomReviewEmail: string;
  bottomReviewDesc1: string;
  bottomReviewCallDesc: string;
  bottomReviewCall: string;
  bottomReviewCallDesc1: string;

  assessmentStep: string;
  assessmentTitle: string;
  letsGo: string;
  notNow: string;

  hraTitle: string;
  hraDescription: string;
  accordionTitle1: string;
  accordionTitle2: string;
  accordionTitle3: string;
  accordionText1: string;
  accordionText2: string;
  accordionText3: string;
  hraCallText: string;
  hraCallNumber: string;
  hraCallHours: string;
}
