import type { ChatBotTexts } from '@/texts/assistant';
import { assistantMessage } from './messages';

/** What the member says, without a word, when they are done. */
export const DONE = 'Feedback';

/** Whether the assistant has helped. The app asks by itself where the assistant doesn't. */
export function feedbackMessage({ feedbackDesc, positive, nagative }: ChatBotTexts) {
  const reply = (title: string, value: string) => ({ title, value, id: Math.random(), isFeedBack: true });
  const values = [reply('👍', positive), reply('👎', nagative)];
  return assistantMessage({
    text: feedbackDesc,
    quickReplies: { type: 'radio-feedback', keepIt: true, values },
  });
}
