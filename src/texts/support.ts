import type { ContactTexts } from './contact';

/** Ways to get help, and the page that lists them all. */
export interface SupportTexts extends ContactTexts {
  needAssistance: string;
  lumoChatTittle: string;
  lumoChatButton: string;
  feedbackDesc: string;
  feedbackButton: string;
  getHelpDesc: string;
  getHelpButton: string;
}
