/** The questions about health, and what members with Medicare have in their place. */
export interface SurveyTexts {
  hraTitle: string;
}
