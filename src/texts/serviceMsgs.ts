/** Texts for the reason codes of failed requests. */
export interface ServiceMessageTexts {
  success: string;
  somethingWrong: string;
  serviceError: string;
}
