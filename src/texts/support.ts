/** Ways out of trouble. */
export interface SupportTexts {
  needAssistance: string;
  lumoChatTittle: string;
  lumoChatButton: string;
  feedbackDesc: string;
  feedbackButton: string;
  getHelpDesc: string;
  getHelpButton: string;
}
