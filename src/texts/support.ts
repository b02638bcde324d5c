import type { ContactTexts } from './contact';

/** Ways out of trouble, and the page that tells them all. */
export interface SupportTexts extends ContactTexts {
  needAssistance: string;
  lumoChatTittle: string;
  lumoChatButton: string;
  feedbackDesc: string;
  feedbackButton: string;
  getHelpDesc: string;
  getHelpButton: string;
}
