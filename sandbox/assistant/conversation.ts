import type { ChatReplyItem } from '../../src/services/chat/reply';
import type { Memory } from '../memory';
import { earlierTalk } from './earlierTalk';
import type { Answer, Asking } from './speech';
import { answerTo } from './understand';

/** What was said in each conversation of a member, the oldest first. */
const logsIn = (memory: Memory) => memory.get('chat', () => new Map<string, ChatReplyItem[]>());

export const historyOf = (memory: Memory, conversation: string): ChatReplyItem[] =>
  logsIn(memory).get(conversation) ?? [];

function note(memory: Memory, conversation: string, items: Answer) {
  const sentAt = new Date().toISOString();
  const log = [...historyOf(memory, conversation), ...items.map(item => ({ ...item, sentAt }))];
  logsIn(memory).set(conversation, log);
}

export function begin(
  { member, memory }: Pick<Asking, 'member' | 'memory'>,
  conversation: string,
  greeting: Answer,
) {
  logsIn(memory).set(conversation, earlierTalk(member));
  note(memory, conversation, greeting);
}

/** Signals of the app, answers of forms and cards are no words of the member. */
const isSpoken = ({ text, custom }: Asking) => !text.startsWith('/') && !custom;

const isForMember = (item: ChatReplyItem) =>
  !(item.type === 'text' && typeof item.val === 'string' && item.val.endsWith('_triggerFCR'));

export function converse(asking: Asking, conversation: string): Answer {
  if (isSpoken(asking))
    note(asking.memory, conversation, [{ type: 'text', val: asking.text, from: 'member' }]);
  const answer = answerTo(asking);
  note(asking.memory, conversation, answer.filter(isForMember));
  return answer;
}
