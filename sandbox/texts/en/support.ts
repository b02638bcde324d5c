import type { SupportTexts } from '../../../src/texts/support';
import { contact } from './contact';

export const support: SupportTexts = {
  ...contact,
  needAssistance: 'Do you need help?',
  lumoChatTittle: 'Ask me about your plan, your card or a bill. I’m here day and night.',
  lumoChatButton: 'Chat with the assistant',
  feedbackDesc: 'Is something in the app not working? Tell us, and we’ll look at it.',
  feedbackButton: 'Report a problem',
  getHelpDesc: 'Phone numbers and answers to common questions.',
  getHelpButton: 'Go to support',
};
