import type { ChatBotTexts } from '@/texts/assistant';
import { assistantMessage } from './messages';

/** The message that is sent, but not shown, when the member is done. */
export const DONE = 'Feedback';
/** Asked by the app when nobody has pressed anything for a while. */
export const IDLE = '/IdleTimeout';

/** Asks whether the assistant has helped. The app adds this if the assistant doesn't ask itself. */
export function feedbackMessage({ feedbackDesc, positive, nagative }: ChatBotTexts) {
  const reply = (title: string, value: string) => ({ title, value, id: Math.random(), isFeedBack: true });
  const values = [reply('👍', positive), reply('👎', nagative)];
  return assistantMessage({
    text: feedbackDesc,
    quickReplies: { type: 'radio-feedback', keepIt: true, values },
  });
}
