/** Words for the reason codes of failed calls. */
export interface ServiceMessageTexts {
  success: string;
  somethingWrong: string;
  serviceError: string;
}
