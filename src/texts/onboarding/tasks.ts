/** A new member's first steps, by the back end's names. */
export type OnboardingTask =
  'ACCOUNT_SET_UP' | 'EXPLORE_MY_PLAN' | 'HEALTH_SURVEY' | 'SELECT_MY_PCP' | 'MEDICARE_AGEIN_TASK';

/** What a new member can do to get started. */
export interface TaskTexts extends Record<`${OnboardingTask}_${'title' | 'text' | 'button'}`, string> {
  /** Members with Medicare have a yearly assessment instead of the questions. */
  HEALTH_SURVEY_textM: string;
  heading: string;
  lead: string;
  done: string;
  showMore: string;
  showLess: string;
  notRightNow: string;
  dontAskAgain: string;
  /** May contain <b>bold</b> words. */
  ubypUnavailableTitle: string;
  /** What the member can do on the plan's website in the meantime. */
  surveyOnWeb: string;
  registerOnWeb: string;
}
