/** The first steps of a new member, as the back end names them. */
export type OnboardingTask =
  'ACCOUNT_SET_UP' | 'EXPLORE_MY_PLAN' | 'HEALTH_SURVEY' | 'SELECT_MY_PCP' | 'MEDICARE_AGEIN_TASK';

/** What a new member can do to get started. */
export interface TaskTexts extends Record<`${OnboardingTask}_${'title' | 'text' | 'button'}`, string> {
  /** With Medicare, a yearly assessment takes the place of the questions. */
  HEALTH_SURVEY_textM: string;
  heading: string;
  lead: string;
  done: string;
  showMore: string;
  showLess: string;
  notRightNow: string;
  dontAskAgain: string;
  /** May hold <b>bold</b> words. */
  ubypUnavailableTitle: string;
  /** What can be done on the plan's website meanwhile. */
  surveyOnWeb: string;
  registerOnWeb: string;
}
